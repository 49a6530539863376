import type { ComponentType } from 'react'
import { defaultRemoteConfig, selectBottomNavBarConfig, useFlag, type BottomNavBarItem } from '@/config'
import { SCREENS, type BottomTabParams } from '@/navigation'
import { lazyScreen } from './lazyScreen'
import { NewsTab } from './NewsTab'

type TabName = keyof BottomTabParams
export type BottomTab = Omit<BottomNavBarItem, 'screenID'> & { screenID: TabName; component: ComponentType }

/** The screens that a served tab can name. */
const componentMap: Partial<Record<string, ComponentType>> = {
  [SCREENS.NEWS_FEED]: NewsTab,
  [SCREENS.WATCH]: lazyScreen(() => import('@/screens/Watch')),
  [SCREENS.WEATHER]: lazyScreen(() => import('@/screens/Weather')),
  [SCREENS.ME]: lazyScreen(() => import('@/screens/Me')),
}

/** Leaves out the tabs without a name and those whose screen this app does not have. */
export const mapConfigs = (items: BottomNavBarItem[]): BottomTab[] =>
  items.flatMap((item) => {
    const component = componentMap[item.screenID]
    return item.name && component ? [{ ...item, screenID: item.screenID as TabName, component }] : []
  })

/** The tabs as they are served now, or the app's own when none of those can be shown. */
export function useBottomTabs(): BottomTab[] {
  const served = mapConfigs(useFlag(selectBottomNavBarConfig))
  return served.length > 0 ? served : mapConfigs(defaultRemoteConfig.bottomNavBar)
}

/** While the station is on air, a tab that has live icons shows those. */
export function getIconUrl(
  isLive: boolean,
  focused: boolean,
  item: Omit<BottomNavBarItem, 'slug' | 'path'>,
  darkMode: boolean,
  signedIn: boolean,
): string {
  const plain = focused ? item.focusedIconUrl : item.unfocusedIconUrl
  if (item.screenID === SCREENS.ME) {
    const { focusedSignInIconUrl, unfocusedSignInIconUrl } = item
    if (!signedIn || !focusedSignInIconUrl || !unfocusedSignInIconUrl) return plain
    return focused ? focusedSignInIconUrl : unfocusedSignInIconUrl
  }
  if (!isLive) return plain
  const [focusedLive, unfocusedLive] = darkMode
    ? [item.liveFocusedUrlDark, item.liveUnfocusedUrlDark]
    : [item.liveFocusedUrlLight, item.liveUnfocusedUrlLight]
  return (focused ? focusedLive : unfocusedLive) || plain
}
