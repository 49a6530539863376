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

/** Screens that the remote configuration can use as tabs. */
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
 * Adds the screen to each tab of the remote configuration. Skips tabs without a name, tabs with an unknown screen, and
 * the video shorts tab while it is disabled. The Watch tab can show the video shorts instead of its own screen.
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
 * Whether the Watch tab shows the video shorts instead of the live broadcast. The reader's choice only counts if a
 * switch leads back to the broadcast. Until the flags have loaded, this assumes that there is such a switch, so that
 * the tab does not change when they load late.
 */
export const selectIsWatchReplaced = (state: RootState) =>
  selectVideoShortsEnabled(state) &&
  !selectFfShowVideoShortsTab() &&
  (selectShortsToggleOverride() || selectVideoShortsToggleVisible() || !ld.hasServed())

/** Tabs from the remote configuration. If none of them can be shown, returns the built-in tabs. */
export function useBottomTabs(): BottomTab[] {
  const places = {
    hasVideoShortsTab: useAppSelector(selectFfShowVideoShortsTab),
    isWatchReplaced: useAppSelector(selectIsWatchReplaced),
  }
  const served = mapConfigs(useAppSelector(selectBottomNavBarConfig), places)
  return served.length > 0 ? served : mapConfigs(defaultRemoteConfig.bottomNavBar, places)
}

/**
 * URL of a tab's icon. Depends on whether the station is on air and, for the Me tab, on whether the reader is signed
 * in.
 */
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
