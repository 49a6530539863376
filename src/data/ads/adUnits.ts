import { createSelector } from '@reduxjs/toolkit'
import {
  getAdUnit,
  selectAdDefaultHomeSection,
  selectAdProviderId,
  selectAdsPublishingId,
  selectAppName,
} from '@/config'
import { selectAdUnitRootOverride } from '../debug'
import { navigationEndpoint, type NavigationSection } from '../explore/navigationEndpoint'
import { useAppSelector } from '../hooks'
import type { RootState } from '../rootReducer'
import { selectShortsEnabled, selectShortsToggleVisible } from '../settings'

/** Ad units of the story shorts end with "/shorts". */
export const SHORTS_AD_UNIT_EXTRA = 'shorts'
/** Ad units of the classic view end with "/classic" if the reader can switch to the story shorts. */
export const CLASSIC_AD_UNIT_EXTRA = 'classic'

const NO_SECTIONS: NavigationSection[] = []
const selectNavigation = navigationEndpoint.endpoints.getNavigation.select()

export const selectNavigationSections = (state: RootState) => selectNavigation(state).data ?? NO_SECTIONS

/** Returns a function that builds the ad unit for a page's path. */
export const selectAdUnitV2 = createSelector(
  [
    () => selectAdProviderId(),
    () => selectAppName(),
    () => selectAdsPublishingId(),
    () => selectAdDefaultHomeSection(),
    selectNavigationSections,
  ],
  (adProviderId, appName, propertyId, defaultHomeSection, exploreData) =>
    (path?: string, adUnitRootOverride?: string) =>
      getAdUnit({
        adProviderId,
        appName,
        propertyId,
        path,
        exploreData,
        adUnitRootOverride,
        defaultHomeSection,
      }),
)

export const useAdUnit = ({ path }: { path?: string }) =>
  useAppSelector((state) => selectAdUnitV2(state)(path, selectAdUnitRootOverride(state)))

/**
 * Appends "/shorts" or "/classic" to an ad unit, so that ad reports can tell the two views of the news apart.
 * If the reader cannot switch between the views, no ad gets "/classic". While the story shorts are on, ads between a
 * story's paragraphs still get "/shorts".
 */
export const useViewAdUnit = (adUnit: string, place: 'feed' | 'story' | 'gallery') =>
  useAppSelector((state) => {
    const hasSwitch = selectShortsToggleVisible()
    const isShortsReader = place !== 'feed' && selectShortsEnabled(state)
    if (isShortsReader && (hasSwitch || place === 'story')) return `${adUnit}/${SHORTS_AD_UNIT_EXTRA}`
    return hasSwitch ? `${adUnit}/${CLASSIC_AD_UNIT_EXTRA}` : adUnit
  })
