import type { ComponentType } from 'react'
import {
  defaultRemoteConfig,
  ld,
  selectBottomNavBarConfig,
  selectFfShowVideoShortsTab,
  selectShortsToggleOverride,
  type BottomNavBarItem,
} from '@/config'
import { useAppSelector } from '@/data/hooks'
import type { RootState } from '@/data/rootReducer'
import { selectVideoShortsEnabled, selectVideoShortsToggleVisible } from '@/data/settings'
import { SCREENS, type BottomTabParams } from '@/navigation'
import { lazyScreen } from './lazyScreen'
import { NewsTab } from './NewsTab'

type TabName = keyof BottomTabParams
export type BottomTab = Omit<BottomNavBarItem, 'screenID'> & { screenID: TabName; component: ComponentType }

export const VideoShorts = lazyScreen(() => import('@/screens/VideoShorts'))

/** The screens that a served tab can name. */
const componentMap: Partial<Record<string, ComponentType>> = {
  [SCREENS.NEWS_FEED]: NewsTab,
  [SCREENS.WATCH]: lazyScreen(() => import('@/screens/Watch')),
  [SCREENS.WEATHER]: lazyScreen(() => import('@/screens/Weather')),
  [SCREENS.ME]: lazyScreen(() => import('@/screens/Me')),
  [SCREENS.SHORTS]: lazyScreen(() => import('@/screens/Shorts')),
  [SCREENS.VIDEO_SHORTS]: VideoShorts,
}

type VideoShortsPlaces = { hasVideoShortsTab: boolean; isWatchReplaced: boolean }

/**
 * Leaves out the tabs without a name, those whose screen this app does not have, and the video shorts' own
 * while it is switched off. The video shorts can also take the place of the Watch tab's screen.
 */
export const mapConfigs = (
  items: BottomNavBarItem[],
  { hasVideoShortsTab, isWatchReplaced }: VideoShortsPlaces,
): BottomTab[] =>
  items.flatMap((item) => {
    if (item.screenID === SCREENS.VIDEO_SHORTS && !hasVideoShortsTab) return []
    const component =
      item.name === SCREENS.WATCH && isWatchReplaced ? VideoShorts : componentMap[item.screenID]
    return item.name && component ? [{ ...item, screenID: item.screenID as TabName, component }] : []
  })

/**
 * The reader's choice holds only while there is the switch that leads back to the live broadcast, or may be: flags
 * that come late must not turn the tab into another.
 */
export const selectIsWatchReplaced = (state: RootState) =>
  selectVideoShortsEnabled(state) &&
  !selectFfShowVideoShortsTab() &&
  (selectShortsToggleOverride() || selectVideoShortsToggleVisible() || !ld.hasServed())

/** The tabs as they are served now, or the app's own when none of those can be shown. */
export function useBottomTabs(): BottomTab[] {
  const places = {
    hasVideoShortsTab: useAppSelector(selectFfShowVideoShortsTab),
    isWatchReplaced: useAppSelector(selectIsWatchReplaced),
  }
  const served = mapConfigs(useAppSelector(selectBottomNavBarConfig), places)
  return served.length > 0 ? served : mapConfigs(defaultRemoteConfig.bottomNavBar, places)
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
