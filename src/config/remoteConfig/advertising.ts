import { hosts } from '@stations/hosts'
import type { QuorvexZoneIds } from '@stations/types'

/** The station group's network code at the ad server. */
const NETWORK_CODE = 7419

const placement = (mode: string, pageType: string, name: string) => ({
  /** Layout of the row, and its place on the page. Both are names from the recommendation service. */
  mode,
  placement: name,
  /** The recommendation service's name for the type of the page. Only the value of the first row counts. */
  pageType,
  // These two have no effect.
  publisher: 'brakmont-network-androidapp',
  targetType: 'mix',
})

const recommendations = {
  enabled: true,
  // These two have no effect.
  androidPublisherPrefix: 'brakmont-network-androidapp-',
  iosPublisherPrefix: 'brakmont-network-iosapp-',
}

/**
 * Settings for ads and recommendations. An ad unit is the ad server's name for a place with ads, such as
 * "/7419/KPAL/News_App/Home". On Android, banners need the ad service's native module.
 */
export const advertising = {
  /** First part of the ad units of sections and stories: the station group's network code at the ad server. */
  dfpNetworkId: NETWORK_CODE,
  /** Second part of the ad units of sections and stories. If empty, this is the station's id. */
  adsPublishingId: '',
  /** Third part of the ad units of sections and stories. */
  appName: 'News_App',
  /** Fourth part of the home page's ad unit. On other pages, the fourth part is the name or path of the section. */
  adsDefaultHomeSection: 'Home',

  /**
   * Start of the ad units of the splash screen, the Watch tab and stories that are read aloud. The app replaces the
   * placeholder by the station's id.
   */
  adZoneRootTemplate: `/${NETWORK_CODE}/<%= propertyID %>/News_App`,
  /**
   * At these stations, the ad unit of the splash screen ends with "/splash" instead of "/Splash". It contains the
   * station's code from `stations/adCodes.ts`, if there is one.
   */
  stationsWithLowercaseSplashAdUnit: ['KPAL', 'KWZQ', 'KZQD', 'KQJX', 'WJQV', 'WXQJ', 'WZKQ', 'WVQZ'],

  /** Base URL of the requests for video and audio ads. */
  adServiceBaseUrl: `${hosts.adServer}/`,
  /**
   * Path and query of the requests for ads before videos. The app fills in the placeholders, and sends all other data
   * about the video and the reader in the parameter `cust_params`.
   */
  adsVideoParamsTemplate:
    'gampad/ads?sz=1x1%7C640x480&env=vp&gdfp_req=1&description_url=<%= descriptionUrl %>&output=vast&unviewed_position_start=1&url=<%= url %>&vpos=<%= vpos %>&iu=<%= adUnit %>&rdid=<%= rdid %>&is_lat=<%= is_lat %>&idtype=<%= idtype %>&ppid=<%= ppid %>&pp=standard',
  /** Path and query of the requests for ads between the video shorts. */
  shortsAdsVideoParamsTemplate:
    'gampad/ads?sz=1x1%7C360x480&env=vp&gdfp_req=1&description_url=<%= descriptionUrl %>&output=vast&unviewed_position_start=1&url=<%= url %>&vpos=<%= vpos %>&iu=<%= adUnit %>&rdid=<%= rdid %>&is_lat=<%= is_lat %>&idtype=<%= idtype %>&ppid=<%= ppid %>&ad_rule=0&pp=vertical',

  /**
   * Ids for each kind of ad at Quorvex, the service that chooses the ads. The kinds are `largeBanner`,
   * `mediumRectangle`, `flex`, `largeFlex`, `banner`, `outstream`, `instream` and `verticalVideo`. If empty, the app
   * uses the ids in the station's build configuration.
   */
  quorvexZoneIds: {} as Partial<QuorvexZoneIds>,
  /** Keys for the service that turns the e-mail address of a signed-in reader into an id for ads. */
  uid2Config: { serverPublicKey: '', subscriptionId: 'demoUid2Id' },

  /**
   * Recommended pages below stories, with an entry of `params` for each row. `enabled` shows the recommendations below
   * stories and on the weather screen. Needs the station's `taboolaSiteSlug`.
   */
  taboolaConfig: {
    ...recommendations,
    params: [
      placement('organic-thumbnails-a', 'article', 'Below Article Thumbnails 1st - Organic'),
      placement('thumbnails-a', 'article', 'Below Article Thumbnails 2nd'),
    ],
  },
  /** Recommended pages on the weather screen. `enabled` has no effect here. */
  taboolaWeatherScreenConfig: {
    ...recommendations,
    params: [
      placement('organic-thumbnails-a', 'other', 'Below Weather Page Thumbnails 1st - Organic'),
      placement('thumbnails-a', 'other', 'Below Weather Page Thumbnails 2nd'),
    ],
  },

  // These settings have no effect. They stay because the saved values of the stations still contain them.
  adDevelopmentPropertyId: 'Quillmark',
  adsNativeTemplateIdFeedItemNewsFeed: '11790698',
  adsNativeTemplateIdFeedItemExplore: '11790698',
  adsNativeTemplateIdSponsorshipHeaderNewsFeed: '11944828',
  adsNativeTemplateIdSponsorshipHeaderExplore: '11944828',
  adsNativeSponsorhipHeaderSponsorByTemplateNewsFeed: 'brought to you by',
  adsNativeSponsorhipHeaderSponsorByTemplateExplore: 'brought to you by',
}
