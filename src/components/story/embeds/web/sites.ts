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
