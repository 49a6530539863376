import { useCallback } from 'react'
import { selectAdsVideoParamsTemplate, selectQuorvexZoneIds } from '@/config'
import { useAppSelector } from '../hooks'
import { useAdTags } from './useAdTags'
import type { AdTagParams } from './videoAdTags'

/**
 * Returns a function that builds the tags for ads before videos. The tags are complete only when
 * `hasFetchedAdTrackingInfo` is true, after a few seconds at most.
 */
export function useAdTagUrl() {
  const ordinaryTemplate = useAppSelector(selectAdsVideoParamsTemplate)
  const { getAdTagUrl: build, hasFetchedAdTrackingInfo } = useAdTags({
    zoneId: useAppSelector(selectQuorvexZoneIds).instream,
    hasExperiment: true,
  })
  const getAdTagUrl = useCallback(
    (params: AdTagParams = {}, template = ordinaryTemplate) => build(params, template),
    [build, ordinaryTemplate],
  )
  return { getAdTagUrl, hasFetchedAdTrackingInfo }
}
