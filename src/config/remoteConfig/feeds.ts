import { DEFAULT_ALERT_TYPES } from './alertTypes'
import { asset } from './asset'

/** Settings for feeds, the explore menu, stories and galleries. */
export const feeds = {
  /**
   * Sections of the news feed, each with a tab. `path` is the section's path on the station's website. `section`
   * identifies the section in the app, and has to be "/" for Top Stories. Don't rename "Top Stories" and "Sports",
   * because the code has special rules for them.
   */
  topNavBar: {
    sections: [
      { path: '/', section: '/', title: 'Top Stories' },
      { path: '/news/local', section: '/local', title: 'Local' },
      { path: '/news/nation-world', section: '/nation-world', title: 'Nation & World' },
      { path: '/sports', section: '/sports', title: 'Sports' },
      { path: '/news/entertainment', section: '/entertainment', title: 'Entertainment' },
    ],
  },
  /** Number of stories in each group of Top Stories. With 0, the default applies. */
  topStoriesSectionSize: 5,
  teaserConfig: {
    /** Number of stories that a section loads when the reader scrolls to its end. With 0, the default applies. */
    limit: 18,
    /**
     * After the first ad, every `adInterval`-th item of a section is an ad. In Top Stories, ads wait for the end of a
     * group of stories. With 0, there is only the first ad, which does not wait. With 1, there are no ads.
     */
    adInterval: 5,
    /** Number of stories before the first ad of a section. With 0, there are no ads. */
    adStartOffset: 4,
    // These two have no effect, because the app can't show native ads between stories.
    nativeAdInterval: 0,
    nativeAdStartOffset: 1,
  },
  exploreConfig: {
    /** Number of sections that each group of the Explore menu shows until the reader presses "View All". */
    sectionListMaxItemsShown: 4,
    /** Text in the empty search field. */
    searchPlaceholder: 'Search',
    /** Shows the search field above the Explore menu. */
    searchEnabledFlag: true,
    // These four have no effect. The sections of the Explore menu use the ads of `teaserConfig`.
    adInterval: 5,
    adStartOffset: 5,
    nativeAdInterval: 0,
    nativeAdStartOffset: 1,
  },
  storyConfig: {
    /** Number of blocks, such as paragraphs and images, before the first ad in a story. */
    storyAdOffset: 3,
    /** Number of blocks between two ads in a story. With 0, there are no ads. */
    storyAdInterval: 4,
    /** Icon of the comments button below a story's image. */
    commentsIcon: asset('/common/graphics/story/controls/commenting.svg'),
    /** Icon of the comments button in a story's text. */
    commentsCtaIcon: asset('/common/graphics/story/controls/commenting_cta.svg'),
  },
  galleryConfig: {
    /**
     * Number of images and videos between two ads in a story's gallery, or 0 for no ads. A gallery with two to four
     * images always ends with an ad.
     */
    galleryAdInterval: 4,
    /** The first ad comes this number of images earlier than `galleryAdInterval` says. */
    galleryAdOffset: 4,
  },
  /** Maximum number of topics to which a story links. See `ffShowStoryRelatedTags`. */
  storyTagsConfig: { numberOfTopics: 5 },
  /** Readers can comment on a story for this number of days after its publication. */
  commentingActiveDays: 185,
  /** Card with an image that opens a web page. Needs `ffEnableCustomTeaser`, `imageUri` and `webUrl`. */
  customTeaserConfig: {
    /**
     * Position of the custom teaser in Top Stories or, if `sectionTitle` is set, in the group with this title. Both -1
     * and 0 mean the first position.
     */
    teaserIndex: -1,
    imageUri: '',
    /** Page that the card opens. Has to start with "https". */
    webUrl: '',
    /** Title of a group of stories, such as "COMMUNITY". Without such a group, there is no card. */
    sectionTitle: '',
    /** Links to this path on the station's website open `webUrl`, too. */
    deepLinkPath: '',
    /** Place of the card, for analytics. */
    clickSection: '',
    /** With "safe_driving", analytics count the clicks that the page reports. */
    handlerType: '',
    /** Origins of the pages whose clicks count, such as "https://www.example.org". Include that of `webUrl`. */
    allowedOrigins: [] as string[],
  },
  /** Paths on the station's website that have no list of stories in the app. They open as web pages in the app. */
  webViewSections: [
    '/weather/closings',
    '/your-voice',
    '/statehouse',
    '/station/people',
    '/money',
    '/news/election-results',
  ],
  /** Hosts of other websites, such as "www.example.org", that open in the app instead of the browser. */
  webViewDomains: [] as string[],
  /** Paths of web pages in the Explore menu that open in the browser instead of the app. */
  browserSections: [] as string[],
  alertTypes: DEFAULT_ALERT_TYPES,

  /** Has no effect. */
  alertCarouselPlacement: 0,
}
