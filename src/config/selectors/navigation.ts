import { normalize } from '@/lib/urls'
import { ld } from '../flagClient'
import type { BottomNavBarTab } from '../remoteConfig/navigationBar'
import { selectCommonPath } from './assets'

export const selectTopNavBar = () => ld.get('topNavBar')
export const selectWebViewSections = () => ld.get('webViewSections')
export const selectWebViewDomains = () => ld.get('webViewDomains')
export const selectBrowserSections = () => ld.get('browserSections')

export type BottomNavBarItem = BottomNavBarTab & {
  liveFocusedUrlDark?: string
  liveFocusedUrlLight?: string
  liveUnfocusedUrlDark?: string
  liveUnfocusedUrlLight?: string
}

/** The served tabs, each a copy with its icons: Watch has more for a live stream, Me for a signed-in reader. */
export function selectBottomNavBarConfig(): BottomNavBarItem[] {
  const icon = (name: string) => normalize(`${selectCommonPath()}/graphics/bottom-navigation/${name}.svg`)
  return ld.get('bottomNavBar').map((item) => ({
    ...item,
    focusedIconUrl: icon(`${item.slug}-focused`),
    unfocusedIconUrl: icon(`${item.slug}-unfocused`),
    ...(item.slug.toLowerCase() === 'watch' && {
      liveFocusedUrlDark: icon(`${item.slug}-live-dark-focused`),
      liveFocusedUrlLight: icon(`${item.slug}-live-light-focused`),
      liveUnfocusedUrlDark: icon(`${item.slug}-live-dark-unfocused`),
      liveUnfocusedUrlLight: icon(`${item.slug}-live-light-unfocused`),
    }),
    ...(item.slug.toLowerCase() === 'me' && {
      focusedSignInIconUrl: icon('me-check-focused'),
      unfocusedSignInIconUrl: icon('me-check-unfocused'),
    }),
  }))
}
