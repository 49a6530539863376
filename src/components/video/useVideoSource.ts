import { useMemo } from 'react'
import { selectAdUnitRoot, selectEnableIMA, selectPropertyConfigId } from '@/config'
import { constructIMAParams } from '@/data/ads'
import { useAppSelector } from '@/data/hooks'
import type { PlayerSource } from '@/platform/player'
import type { VideoPlayerProps } from './VideoPlayerProps'

/** The station's own broadcast, whose ads come with the stream. */
const LIVE_TITLE = 'Live Broadcast'

/** What the player loads; a new one for each video. A page of a gallery has none until it is selected. */
export function useVideoSource(props: VideoPlayerProps): PlayerSource | undefined {
  const { videoUri, videoUuid, videoTitle, assetId, screenName, galleryIndex, selectedGalleryIndex } = props
  const hasLiveAds = useAppSelector(selectEnableIMA) && videoTitle === LIVE_TITLE
  const assetKey = hasLiveAds ? assetId : undefined
  const isShown = videoUri !== '' && galleryIndex === selectedGalleryIndex

  return useMemo(() => {
    if (!isShown) return undefined
    const params = constructIMAParams(selectPropertyConfigId(), selectAdUnitRoot(), screenName)
    return {
      id: videoUuid,
      url: videoUri,
      type: videoUri.includes('.mp4') ? 'progressive' : 'hls',
      liveAds: assetKey ? { assetKey, params } : undefined,
    }
  }, [isShown, videoUri, videoUuid, assetKey, screenName])
}
