import { useState } from 'react'
import { selectAdUnit, selectBaseSiteUrl, selectPropertyConfigId } from '@/config'
import { AdTagPage, useAdTagUrl, VideoAdPosition, type AdTagParams } from '@/data/ads'
import { useAppSelector } from '@/data/hooks'
import { selectNowPlaying, selectPos, type WatchTeaser } from '@/data/watch'
import { getStoryBasePath, getStorySlug } from '@/lib/links'
import { encodeText } from '@/lib/urls'
import { getVtypeParam } from './getVtypeParam'

export type ShownVideo = WatchTeaser & { adTagUrl: string }

/**
 * Returns the current video with the URL of the ad before it. Undefined until the data for the ad URL has loaded.
 * The ad URL describes the video as it was when it was selected, even if the video's data changes later. The data about
 * the reader stays up to date.
 */
export function useLoadNewVideoEffect(): { nowPlayingWatch?: ShownVideo } {
  const { getAdTagUrl, hasFetchedAdTrackingInfo } = useAdTagUrl()
  const pos = useAppSelector(selectPos)
  const video = useAppSelector(selectNowPlaying)
  const [ad, setAd] = useState<{ uuid: string; params: AdTagParams }>()

  if (video && hasFetchedAdTrackingInfo && video.uuid !== ad?.uuid) {
    const { storyUrl, videoUrl, sectionName, analytics } = video
    const params = {
      descriptionUrl: storyUrl || videoUrl,
      url: `${selectBaseSiteUrl() ?? ''}/watch`,
      vpos: VideoAdPosition.PREROLL,
      adUnit: selectAdUnit(selectPropertyConfigId(), { section: 'Watch/' }),
      slug: getStorySlug(storyUrl),
      page: AdTagPage.WATCH,
      path: getStoryBasePath(storyUrl),
      pos,
      vtype: getVtypeParam(analytics.label),
      kw: encodeText(sectionName),
    }
    setAd({ uuid: video.uuid, params })
  }
  if (!video && ad) setAd(undefined)
  const isShown = video && ad?.uuid === video.uuid
  return { nowPlayingWatch: isShown ? { ...video, adTagUrl: getAdTagUrl(ad.params) } : undefined }
}
