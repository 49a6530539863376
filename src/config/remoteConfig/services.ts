import { hosts } from '@stations/hosts'

/** URLs and paths of the services that provide the app's content. */
export const services = {
  configId: 'default-remote-config',
  baseUrl: hosts.content as string,
  media2Url: `${hosts.content}/resources/images`,
  apiImageHost: hosts.contentPlatform as string,
  assetsBaseUrl: hosts.assets as string,
  weatherZipcodeService: hosts.content as string,
  watchBaseUrl: {
    v1: hosts.content as string,
    v2: `${hosts.content}/v2/watch`,
    mediaV2: `${hosts.imageRenderer}/prod/image-renderer/16x9/full/300/center/80/`,
  },
  commentCountDomain: `${hosts.commentsApi}/v1.0.0`,
  alertApiPath: '/alert',
  exploreDataPath: '/data/explore.json',
  navigationPaths: { weather: '/weather' } as Record<string, string>,
  publisherBaseUrl: '',
  debug: { baseUrlOverride: false },
}
