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

/** Follows an ad unit after a "/" in the story shorts. */
export const SHORTS_AD_UNIT_EXTRA = 'shorts'
/** Likewise in the classic view, while the reader could have the shorts. */
export const CLASSIC_AD_UNIT_EXTRA = 'classic'

const NO_SECTIONS: NavigationSection[] = []
const selectNavigation = navigationEndpoint.endpoints.getNavigation.select()

export const selectNavigationSections = (state: RootState) => selectNavigation(state).data ?? NO_SECTIONS

/** Gives a function that names the ad unit of the page at a path. */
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
 * Reports tell the two views of the news apart by the end of the ad unit, where the reader can change between them.
 * The ads between a story's paragraphs also tell of the shorts while the switch is hidden.
 */
export const useViewAdUnit = (adUnit: string, place: 'feed' | 'story' | 'gallery') =>
  useAppSelector((state) => {
    const hasSwitch = selectShortsToggleVisible()
    const isShortsReader = place !== 'feed' && selectShortsEnabled(state)
    if (isShortsReader && (hasSwitch || place === 'story')) return `${adUnit}/${SHORTS_AD_UNIT_EXTRA}`
    return hasSwitch ? `${adUnit}/${CLASSIC_AD_UNIT_EXTRA}` : adUnit
  })
