import { asset } from './asset'

export type BottomNavBarTab = {
  /**
   * Label of the tab. Don't rename "Newsfeed" and "Watch", because these tabs can only show shorts with these names.
   */
  name: string
  /** Screen that the tab opens: "Newsfeed", "Watch", "VideoShorts", "Shorts", "Weather" or "Me". */
  screenID: string
  /**
   * Start of the file names of the tab's icons. Only "watch" has icons for a live broadcast, and only "me" has icons for
   * a signed-in reader.
   */
  slug: string
  /** Has no effect. */
  path: string
  // The flag service can't change the icons' URLs, because the app builds them from `slug`.
  focusedIconUrl: string
  unfocusedIconUrl: string
  /** While the reader is signed in, the two `SignIn` icons replace the other two. */
  focusedSignInIconUrl?: string
  unfocusedSignInIconUrl?: string
}

const icon = (file: string) => asset(`/common/graphics/bottom-navigation/${file}.svg`)

const tab = (name: string, slug: string, path: string): BottomNavBarTab => ({
  name,
  screenID: name,
  slug,
  path,
  focusedIconUrl: icon(`${slug}-focused`),
  unfocusedIconUrl: icon(`${slug}-unfocused`),
})

export const navigationBar = {
  /** Tabs at the lower edge of the screen, from left to right. */
  bottomNavBar: [
    tab('Newsfeed', 'newsfeed', 'news'),
    tab('Watch', 'watch', 'watch'),
    tab('Weather', 'weather', 'weather'),
    {
      ...tab('Me', 'me', 'me'),
      focusedSignInIconUrl: icon('me-check-focused'),
      unfocusedSignInIconUrl: icon('me-check-unfocused'),
    },
  ],
  /** Icon of the hint that explains the search for places on the weather screen. */
  gpsArrowIcon: asset('/common/graphics/generic/gps_arrow.svg'),
  /** Icon of the button that closes the player of a story's narration. */
  closeIcon: asset('/common/graphics/generic/close-x.svg'),
  /** Icon of the card that asks the reader to allow notifications. */
  notificationsIcon: asset('/common/graphics/generic/notification.svg'),
  /** If this is not empty, the splash screen has no ad. The app does not show the file. */
  stationSplashLogoImageFilename: '',

  /** Has no effect. */
  searchIcon: asset('/common/graphics/generic/search.svg'),
}
