/*
 * Selects the navigation bars and the sections for web views and the browser. Entries of both bars
 * pass through `usableItems`, and then only known fields are copied, so extra served fields don't
 * reach the components. The top bar's result is tied to the served `topNavBar` object. The bottom
 * bar's is tied to the flags as a whole, because its icon URLs also depend on `assetsBaseUrl`.
 */
import { weakMapMemoize } from '@reduxjs/toolkit'
import { normalize } from '@/lib/urls'
import { ld } from '../flagClient'
import { defaultRemoteConfig, type BottomNavBarTab, type RemoteConfig } from '../remoteConfig'
import { selectCommonPath } from './assets'
import { memoizeSelector } from './memoizeSelector'
import { usableItems } from './usableItems'

type TopNavBar = RemoteConfig['topNavBar']

/** Removes incomplete and duplicate sections, and unused fields. Returns the same object until `topNavBar` changes. */
const withUsableSections = weakMapMemoize(({ sections }: Partial<TopNavBar>): TopNavBar => ({
  sections: usableItems(sections, defaultRemoteConfig.topNavBar.sections, {
    unique: ['title', 'path'],
    required: ['section'],
  }).map(({ path, section, title }) => ({ path, section, title })),
}))
export const selectTopNavBar = () => withUsableSections(ld.get('topNavBar'))
export const selectWebViewSections = () => ld.get('webViewSections')
export const selectWebViewDomains = () => ld.get('webViewDomains')
export const selectBrowserSections = () => ld.get('browserSections')

export type BottomNavBarItem = BottomNavBarTab & {
  liveFocusedUrlDark?: string
  liveFocusedUrlLight?: string
  liveUnfocusedUrlDark?: string
  liveUnfocusedUrlLight?: string
}

/**
 * Tabs from the flag service, with their icons. The Watch tab has additional icons for a live stream, the Me tab for a
 * signed-in reader.
 */
export const selectBottomNavBarConfig = memoizeSelector((): BottomNavBarItem[] => {
  const icon = (name: string) => normalize(`${selectCommonPath()}/graphics/bottom-navigation/${name}.svg`)
  // A tab counts as a duplicate if either its name or its `screenID` is already taken, and the
  // first one stays.
  const tabs = usableItems(ld.get('bottomNavBar'), defaultRemoteConfig.bottomNavBar, {
    unique: ['name', 'screenID'],
    required: ['slug'],
  })
  // The comparisons ignore case, but file names keep the case of the slug: 'Watch' gives
  // Watch-live-dark-focused.svg. The signed-in icons have a fixed name, so 'ME' gives
  // me-check-focused.svg. For other slugs, spreading false adds no fields.
  return tabs.map(({ name, screenID, slug, path }) => ({
    name,
    screenID,
    slug,
    path,
    focusedIconUrl: icon(`${slug}-focused`),
    unfocusedIconUrl: icon(`${slug}-unfocused`),
    ...(slug.toLowerCase() === 'watch' && {
      liveFocusedUrlDark: icon(`${slug}-live-dark-focused`),
      liveFocusedUrlLight: icon(`${slug}-live-light-focused`),
      liveUnfocusedUrlDark: icon(`${slug}-live-dark-unfocused`),
      liveUnfocusedUrlLight: icon(`${slug}-live-light-unfocused`),
    }),
    ...(slug.toLowerCase() === 'me' && {
      focusedSignInIconUrl: icon('me-check-focused'),
      unfocusedSignInIconUrl: icon('me-check-unfocused'),
    }),
  }))
})
