import { useMemo, useState } from 'react'
import { selectAdUnitRoot, selectEnableIMA, selectPropertyConfigId } from '@/config'
import { constructIMAParams } from '@/data/ads'
import { useAppSelector } from '@/data/hooks'
import { withoutQuery } from '@/lib/urls'
import type { PlayerSource } from '@/platform/player'
import type { VideoPlayerProps } from './VideoPlayerProps'

/** The station's own broadcast, whose ads come with the stream. */
const LIVE_TITLE = 'Live Broadcast'

export const sourceTypeOf = (url: string): PlayerSource['type'] =>
  url.includes('.mp4') ? 'progressive' : 'hls'

/**
 * What the player loads; a new one for each video, also for one that has moved, unless it `isKept`. A page of a gallery
 * has none until it is selected.
 */
export function useVideoSource(props: VideoPlayerProps, isKept = false): PlayerSource | undefined {
  const { videoUri, videoUuid, videoTitle, assetId, screenName, galleryIndex, selectedGalleryIndex } = props
  const hasLiveAds = useAppSelector(selectEnableIMA) && videoTitle === LIVE_TITLE
  const assetKey = hasLiveAds ? assetId : undefined
  const [video, setVideo] = useState({ uuid: videoUuid, url: videoUri })
  const hasMoved = withoutQuery(video.url) !== withoutQuery(videoUri)
  if (video.uuid !== videoUuid || (hasMoved && !(isKept && videoUuid)))
    setVideo({ uuid: videoUuid, url: videoUri })
  const isShown = videoUri !== '' && galleryIndex === selectedGalleryIndex

  return useMemo(() => {
    if (!isShown) return undefined
    const { url } = video
    const params = constructIMAParams(selectPropertyConfigId(), selectAdUnitRoot(), screenName)
    return {
      url,
      type: sourceTypeOf(url),
      liveAds: assetKey ? { assetKey, params } : undefined,
    }
  }, [isShown, video, assetKey, screenName])
}
