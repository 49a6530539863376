import { hosts } from '@stations/hosts'

/** URLs and paths of the services that provide the app's content. */
export const services = {
  /** Base URL of the content service, which provides stories, sections, search, alerts and the weather. */
  baseUrl: hosts.content as string,
  /** Base URL of the images of stories and videos. */
  media2Url: `${hosts.content}/resources/images`,
  /** Origin of the preview images of live broadcasts inside stories. */
  apiImageHost: hosts.contentPlatform as string,
  /**
   * Base URL of the app's icons and of the station's own images, such as its logo. Icons with a setting of their own do
   * not use it.
   */
  assetsBaseUrl: hosts.assets as string,
  /** Base URL of the search for places on the weather screen. */
  weatherZipcodeService: hosts.content as string,
  watchBaseUrl: {
    /** Base URL of the video lists in the Watch tab. */
    v2: `${hosts.content}/v2/watch`,
    // `v1` and `mediaV2` have no effect.
    v1: hosts.content as string,
    mediaV2: `${hosts.imageRenderer}/prod/image-renderer/16x9/full/300/center/80/`,
  },
  /** Base URL of the service that counts the comments of a story. */
  commentCountDomain: `${hosts.commentsApi}/v1.0.0`,
  /** Paths of screens on the station's website, for ads. The app only uses the path of the weather screen. */
  navigationPaths: { weather: '/weather' } as Record<string, string>,
  /**
   * URL of the station's website, for pages that open from the Explore menu, shared videos, ads and recommendations. If
   * empty, the URL is `https://{siteSlug}.com`.
   */
  publisherBaseUrl: '',

  // These settings have no effect. They stay because the saved values of the stations still contain them.
  configId: 'default-remote-config',
  alertApiPath: '/alert',
  exploreDataPath: '/data/explore.json',
  /** Only the debug settings can change this value, with "Toggle Backend". */
  debug: { baseUrlOverride: false },
}
