import { useCallback } from 'react'
import { selectAdsVideoParamsTemplate, selectQuorvexZoneIds, useFlag } from '@/config'
import { useAdTags } from './useAdTags'
import type { AdTagParams } from './videoAdTags'

/**
 * Gives the builder of the tags of ads before videos. It can be called at once; from
 * `hasFetchedAdTrackingInfo` on, which comes within a few seconds, its tags are complete.
 */
export function useAdTagUrl() {
  const ordinaryTemplate = useFlag(selectAdsVideoParamsTemplate)
  const { getAdTagUrl: build, hasFetchedAdTrackingInfo } = useAdTags({
    zoneId: useFlag(selectQuorvexZoneIds).instream,
    hasExperiment: true,
  })
  const getAdTagUrl = useCallback(
    (params: AdTagParams = {}, template = ordinaryTemplate) => build(params, template),
    [build, ordinaryTemplate],
  )
  return { getAdTagUrl, hasFetchedAdTrackingInfo }
}
