import { hosts } from '@stations/hosts'
import type { QuorvexZoneIds } from '@stations/types'

/** The station group's network code at the ad server. */
const NETWORK_CODE = 7419

const placement = (mode: string, pageType: string, name: string) => ({
  mode,
  publisher: 'brakmont-network-androidapp',
  pageType,
  placement: name,
  targetType: 'mix',
})

const recommendations = {
  enabled: true,
  androidPublisherPrefix: 'brakmont-network-androidapp-',
  iosPublisherPrefix: 'brakmont-network-iosapp-',
}

export const advertising = {
  adDevelopmentPropertyId: 'Quillmark',
  stationsWithLowercaseSplashAdUnit: ['KPAL', 'KWZQ', 'KZQD', 'KQJX', 'WJQV', 'WXQJ', 'WZKQ', 'WVQZ'],
  adZoneRootTemplate: `/${NETWORK_CODE}/<%= propertyID %>/News_App`,
  dfpNetworkId: NETWORK_CODE,
  appName: 'News_App',
  adsDefaultHomeSection: 'Home',
  adsPublishingId: '',

  adsNativeTemplateIdFeedItemNewsFeed: '11790698',
  adsNativeTemplateIdFeedItemExplore: '11790698',
  adsNativeTemplateIdSponsorshipHeaderNewsFeed: '11944828',
  adsNativeTemplateIdSponsorshipHeaderExplore: '11944828',
  adsNativeSponsorhipHeaderSponsorByTemplateNewsFeed: 'brought to you by',
  adsNativeSponsorhipHeaderSponsorByTemplateExplore: 'brought to you by',

  adServiceBaseUrl: `${hosts.adServer}/`,
  adsVideoParamsTemplate:
    'gampad/ads?sz=1x1%7C640x480&env=vp&gdfp_req=1&description_url=<%= descriptionUrl %>&output=vast&unviewed_position_start=1&url=<%= url %>&vpos=<%= vpos %>&iu=<%= adUnit %>&rdid=<%= rdid %>&is_lat=<%= is_lat %>&idtype=<%= idtype %>&ppid=<%= ppid %>&pp=standard',
  shortsAdsVideoParamsTemplate:
    'gampad/ads?sz=1x1%7C360x480&env=vp&gdfp_req=1&description_url=<%= descriptionUrl %>&output=vast&unviewed_position_start=1&url=<%= url %>&vpos=<%= vpos %>&iu=<%= adUnit %>&rdid=<%= rdid %>&is_lat=<%= is_lat %>&idtype=<%= idtype %>&ppid=<%= ppid %>&ad_rule=0&pp=vertical',

  /** If empty, the app uses the zone ids in the station's build configuration. */
  quorvexZoneIds: {} as Partial<QuorvexZoneIds>,
  uid2Config: { serverPublicKey: '', subscriptionId: 'demoUid2Id' },

  taboolaConfig: {
    ...recommendations,
    params: [
      placement('organic-thumbnails-a', 'article', 'Below Article Thumbnails 1st - Organic'),
      placement('thumbnails-a', 'article', 'Below Article Thumbnails 2nd'),
    ],
  },
  taboolaWeatherScreenConfig: {
    ...recommendations,
    params: [
      placement('organic-thumbnails-a', 'other', 'Below Weather Page Thumbnails 1st - Organic'),
      placement('thumbnails-a', 'other', 'Below Weather Page Thumbnails 2nd'),
    ],
  },
}
