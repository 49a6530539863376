/*
 * Builds a single tag for the ads between video shorts, with the station's site as the page URL.
 * The fixed size of 360 by 480 replaces the size that `useAdTags` derives from the window, because
 * the caller's parameters are merged last.
 */
import { useMemo, useState } from 'react'
import {
  selectBaseSiteUrl,
  selectQuorvexZoneIds,
  selectShortsAdsVideoParamsTemplate,
  selectVideoShortsAdPlaceholderVideo,
} from '@/config'
import { useAppSelector } from '../hooks'
import { useAdUnit } from './adUnits'
import { useAdTags } from './useAdTags'
import { AdsVideoType, VideoAdPosition } from './videoAdTags'

const PATH = '/video-shorts'

/** Returns the tag for the ads between the video shorts. Each ad plays as the preroll of `placeholderVideo`. */
export function useVideoShortsAdTagUrl() {
  // `useAdTags` skips the zone lookup only for `undefined`, so an empty id is converted.
  const zoneId = useAppSelector(selectQuorvexZoneIds).verticalVideo || undefined
  const { getAdTagUrl, hasFetchedAdTrackingInfo } = useAdTags({ zoneId })
  const template = useAppSelector(selectShortsAdsVideoParamsTemplate)
  const site = selectBaseSiteUrl() ?? ''
  const adUnit = useAdUnit({ path: PATH })
  // As the state's initial function, the selector runs at mount, and later renders keep the same
  // video.
  const [placeholderVideo] = useState(selectVideoShortsAdPlaceholderVideo)

  const adTagUrl = useMemo(
    () =>
      getAdTagUrl(
        {
          descriptionUrl: site,
          url: site,
          vpos: VideoAdPosition.PREROLL,
          adUnit,
          page: 'videoshorts',
          width: 360,
          height: 480,
          slug: PATH,
          path: PATH,
          vtype: AdsVideoType.SHORTS,
        },
        template,
      ),
    [getAdTagUrl, template, site, adUnit],
  )
  return { adTagUrl, placeholderVideo, hasFetchedAdTrackingInfo }
}
