import { useCallback } from 'react'
import { selectAdsVideoParamsTemplate, selectQuorvexZoneIds } from '@/config'
import { useAppSelector } from '../hooks'
import { useAdTags } from './useAdTags'
import type { AdTagParams } from './videoAdTags'

/**
 * Gives the builder of the tags of ads before videos. It can be called at once; from
 * `hasFetchedAdTrackingInfo` on, which comes within a few seconds, its tags are complete.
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
