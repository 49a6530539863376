/** Base URLs of the outside services. The URLs of the station group are invented and end in ".example". */
export const hosts = {
  /** Teasers, stories, sections, search, alerts, Watch lists, weather and place search. */
  content: 'https://content.brakmont.example',
  contentQa: 'https://qa.content.brakmont.example',
  /** Serves the images of stories. */
  contentPlatform: 'https://platform.brakmont.example',
  /** Icons, style sheets and data files of the apps. */
  assets: 'https://assets.brakmont.example/apps',
  /** Resizes the thumbnails of videos. */
  imageRenderer: 'https://images.brakmont.example',
  adServer: 'https://ads.brakmont.example',
  /** Returns the country and state of a device. */
  gateway: 'https://gateway.brakmont.example',
  commentsApi: 'https://api.comments.example',
  /** Exchanges the codes that sign readers in to the comment service. */
  commentsSignOn: 'https://comments-sso.brakmont.example',
  commentsSignOnQa: 'https://qa-comments-sso.brakmont.example',
  commentsSignOnInt: 'https://int-comments-sso.brakmont.example',
  commentsSite: 'https://www.comments.example',
  /** Identity provider. The test environments QA and INT use `loginTest`. */
  login: 'https://login.brakmont.example',
  loginTest: 'https://test-login.brakmont.example',
  /** Identifies the profile service to the identity provider. The app never sends requests to this URL. */
  profileAudience: 'https://profile.brakmont.example',
  /** Recommendations for the browser build. On Android, the service's SDK loads them. */
  recommendations: 'https://recommendations.brakmont.example',
  corporateSite: 'https://www.brakmont.example',
  socialVideo: 'https://social.brakmont.example',
  /** Host without a scheme. The URLs are `https://{environment}.{socialVideoTest}`. */
  socialVideoTest: 'social-test.brakmont.example',
  /** Serves over-the-air updates to installed apps. */
  appUpdates: 'https://updates.brakmont.example',
  flags: 'https://flags.brakmont.example',
  surveys: 'https://surveys.brakmont.example',
  weatherService: 'https://www.weather-service.example',
  /** Serves the script that renders the radar map. */
  weatherMaps: 'https://widgets.weather-maps.example',
  pollen: 'https://www.pollen.example',
  /** Serves the script that asks the reader for consent. */
  consent: 'https://global.ketchcdn.com',
  /** This host and the following ones serve the social posts and videos that stories embed. */
  facebookScripts: 'https://connect.facebook.net',
  twitterScripts: 'https://platform.twitter.com',
  instagram: 'https://www.instagram.com',
  youTube: 'https://www.youtube.com',
  tagboard: 'https://embed.tagboard.com',
  tagboardPanels: 'https://panels.tagboard.com',
} as const
