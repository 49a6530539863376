import { DEFAULT_ALERT_TYPES } from './alertTypes'
import { asset } from './asset'

/** Settings for feeds, the explore menu, stories and galleries. */
export const feeds = {
  topNavBar: {
    sections: [
      { path: '/', section: '/', title: 'Top Stories' },
      { path: '/news/local', section: '/local', title: 'Local' },
      { path: '/news/nation-world', section: '/nation-world', title: 'Nation & World' },
      { path: '/sports', section: '/sports', title: 'Sports' },
      { path: '/news/entertainment', section: '/entertainment', title: 'Entertainment' },
    ],
  },
  topStoriesSectionSize: 5,
  teaserConfig: { limit: 18, adInterval: 5, adStartOffset: 4, nativeAdInterval: 0, nativeAdStartOffset: 1 },
  exploreConfig: {
    sectionListMaxItemsShown: 4,
    adInterval: 5,
    adStartOffset: 5,
    nativeAdInterval: 0,
    nativeAdStartOffset: 1,
    searchPlaceholder: 'Search',
    searchEnabledFlag: true,
  },
  storyConfig: {
    storyAdOffset: 3,
    storyAdInterval: 4,
    commentsIcon: asset('/common/graphics/story/controls/commenting.svg'),
    commentsCtaIcon: asset('/common/graphics/story/controls/commenting_cta.svg'),
  },
  galleryConfig: { galleryAdInterval: 4, galleryAdOffset: 4 },
  storyTagsConfig: { numberOfTopics: 5 },
  commentingActiveDays: 185,
  customTeaserConfig: {
    /**
     * Position of the custom teaser in Top Stories or, if `sectionTitle` is set, in the group with this title. Both -1
     * and 0 mean the first position.
     */
    teaserIndex: -1,
    allowedOrigins: [] as string[],
    imageUri: '',
    webUrl: '',
    sectionTitle: '',
    clickSection: '',
    handlerType: '',
    deepLinkPath: '',
  },
  webViewSections: [
    '/weather/closings',
    '/your-voice',
    '/statehouse',
    '/station/people',
    '/money',
    '/news/election-results',
  ],
  webViewDomains: [] as string[],
  browserSections: [] as string[],
  alertCarouselPlacement: 0,
  alertTypes: DEFAULT_ALERT_TYPES,
}
