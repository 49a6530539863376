import { localAddress } from '@/platform/localServices/localAddress'

/** The outside services whose scripts the embed pages load. */
export const sites = {
  facebook: 'https://www.facebook.com',
  facebookSdk: 'https://connect.facebook.net',
  twitter: 'https://twitter.com',
  twitterWidgets: 'https://platform.twitter.com',
  tagboardEmbeds: 'https://embed.tagboard.com',
  tagboardPanels: 'https://panels.tagboard.com',
  youTube: 'https://www.youtube.com',
} as const

/** The script of the video service's player. Frames of the browser build cannot ask the service worker for it. */
export const playerApi = () => localAddress(`${sites.youTube}/iframe_api`)
