/*
 * Builds the targeting data for display ads by merging the page's fields with data about the app,
 * the experiment and the reader. Later spreads win: experiment parameters replace page fields of
 * the same name, and a page's own `appVersionId` replaces the app's.
 */
import { useCallback } from 'react'
import { selectAppVersion, selectBundleId, selectPublisherBaseUrl } from '@/config'
import { useAppSelector } from '../hooks'
import { selectPpid } from '../ppid/ppidSlice'
import { AdSize, type TargetingInfo } from './targetingInfo'
import { useExperimentParams } from './useExperimentParams'

/**
 * Typed as `string[]` because `includes` on the narrower literal type would not accept the other
 * ad sizes.
 */
const SIZES_WITH_BUNDLE_ID: string[] = [AdSize.BANNER, AdSize.MEDIUM_RECTANGLE]

export function useImageAdsTargetingInfo() {
  const publisherProvidedID = useAppSelector(selectPpid)
  const experiment = useExperimentParams()

  const getDisplayAdTargetingInfo = useCallback(
    (targetingInfo: TargetingInfo | undefined, adSize: AdSize) => ({
      customTargeting: {
        appVersionId: selectAppVersion(),
        ...targetingInfo,
        ...(SIZES_WITH_BUNDLE_ID.includes(adSize) && { bundle_id: selectBundleId() }),
        ...experiment,
      },
      publisherProvidedID,
      contentUrl: selectPublisherBaseUrl() + (targetingInfo?.path ?? ''),
    }),
    [publisherProvidedID, experiment],
  )
  return { getDisplayAdTargetingInfo }
}
