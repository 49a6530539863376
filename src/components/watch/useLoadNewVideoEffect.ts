import { useState } from 'react'
import { selectAdUnit, selectBaseSiteUrl, selectPropertyConfigId } from '@/config'
import { AdTagPage, useAdTagUrl, VideoAdPosition } from '@/data/ads'
import { useAppSelector } from '@/data/hooks'
import { selectNowPlaying, selectPos, type WatchTeaser } from '@/data/watch'
import { getStoryBasePath, getStorySlug } from '@/lib/links'
import { encodeText } from '@/lib/urls'
import { getVtypeParam } from './getVtypeParam'

export type ShownVideo = WatchTeaser & { adTagUrl: string }

/**
 * The video in the player, with the tag of the ad before it. A tag is built once for each video, also when the
 * reader chooses the same one again; the first video waits until the tag can be complete.
 */
export function useLoadNewVideoEffect(): { nowPlayingWatch?: ShownVideo } {
  const { getAdTagUrl, hasFetchedAdTrackingInfo } = useAdTagUrl()
  const pos = useAppSelector(selectPos)
  const video = useAppSelector(selectNowPlaying)
  const [ad, setAd] = useState<{ uuid: string; adTagUrl: string }>()

  if (video && hasFetchedAdTrackingInfo && video.uuid !== ad?.uuid) {
    const { storyUrl, videoUrl, sectionName, analytics } = video
    const adTagUrl = getAdTagUrl({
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
    })
    setAd({ uuid: video.uuid, adTagUrl })
  }
  if (!video && ad) setAd(undefined)
  return { nowPlayingWatch: video && ad?.uuid === video.uuid ? { ...video, ...ad } : undefined }
}
