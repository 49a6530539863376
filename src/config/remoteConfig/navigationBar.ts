import { asset } from './asset'

export type BottomNavBarTab = {
  name: string
  screenID: string
  slug: string
  path: string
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
  gpsArrowIcon: asset('/common/graphics/generic/gps_arrow.svg'),
  searchIcon: asset('/common/graphics/generic/search.svg'),
  closeIcon: asset('/common/graphics/generic/close-x.svg'),
  notificationsIcon: asset('/common/graphics/generic/notification.svg'),
  /** If empty, the splash screen shows the station's logo. */
  stationSplashLogoImageFilename: '',
}
