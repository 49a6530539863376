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
