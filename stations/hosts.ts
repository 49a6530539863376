/**
 * The outside services, by role. Those of the station group are invented and end in ".example"; the demo
 * station's own site is example.com, since several addresses are built from its slug.
 */
export const hosts = {
  /** Teasers, stories, sections, search, alerts, watch lists, weather and place search. */
  content: 'https://content.brakmont.example',
  contentQa: 'https://qa.content.brakmont.example',
  /** The content platform's web origin: images of stories. */
  contentPlatform: 'https://platform.brakmont.example',
  /** Icons, style sheets and data files of the apps. */
  assets: 'https://assets.brakmont.example/apps',
  /** Resizes pictures of videos. */
  imageRenderer: 'https://images.brakmont.example',
  adServer: 'https://ads.brakmont.example',
  /** Tells in which country and state a device is. */
  gateway: 'https://gateway.brakmont.example',
  commentsApi: 'https://api.comments.example',
  /** Exchanges the sign-on codes between the comment service and the identity provider. */
  commentsSignOn: 'https://comments-sso.brakmont.example',
  commentsSignOnQa: 'https://qa-comments-sso.brakmont.example',
  commentsSignOnInt: 'https://int-comments-sso.brakmont.example',
  commentsSite: 'https://www.comments.example',
  /** The identity provider; both test environments share one. */
  login: 'https://login.brakmont.example',
  loginTest: 'https://test-login.brakmont.example',
  /** Names the profile service to the identity provider; nothing is asked there. */
  profileAudience: 'https://profile.brakmont.example',
  /** Recommends pages in the browser; a phone asks through the service's SDK. */
  recommendations: 'https://recommendations.brakmont.example',
  corporateSite: 'https://www.brakmont.example',
  socialVideo: 'https://social.brakmont.example',
  /** Follows the name of the test environment. */
  socialVideoTest: 'social-test.brakmont.example',
  /** Serves newer code to installed apps. */
  appUpdates: 'https://updates.brakmont.example',
  flags: 'https://flags.brakmont.example',
  surveys: 'https://surveys.brakmont.example',
  weatherService: 'https://www.weather-service.example',
  /** Draws the radar map. */
  weatherMaps: 'https://widgets.weather-maps.example',
  pollen: 'https://www.pollen.example',
  /** Its script asks the reader for consent. */
  consent: 'https://global.ketchcdn.com',
  /** Their scripts draw the social posts of stories. */
  facebookScripts: 'https://connect.facebook.net',
  twitterScripts: 'https://platform.twitter.com',
  instagram: 'https://www.instagram.com',
  youTube: 'https://www.youtube.com',
  tagboard: 'https://embed.tagboard.com',
  tagboardPanels: 'https://panels.tagboard.com',
} as const
