import { useMemo, useState } from 'react'
import { selectAdUnitRoot, selectEnableIMA, selectPropertyConfigId } from '@/config'
import { constructIMAParams } from '@/data/ads'
import { useAppSelector } from '@/data/hooks'
import { withoutQuery } from '@/lib/urls'
import type { PlayerSource } from '@/platform/player'
import type { VideoPlayerProps } from './VideoPlayerProps'

/** Title of the station's own broadcast, the only stream into which the ad server inserts ads. */
const LIVE_TITLE = 'Live Broadcast'

export const sourceTypeOf = (url: string): PlayerSource['type'] =>
  url.includes('.mp4') ? 'progressive' : 'hls'

/**
 * Returns the source for the player, or undefined without a URL and on a gallery page that is not selected.
 * The player reloads whenever this function returns a new object:
 * - for another video;
 * - for a new URL of the same video, unless only the URL's query differs or `shouldKeepSource` is true.
 */
export function useVideoSource(props: VideoPlayerProps, shouldKeepSource = false): PlayerSource | undefined {
  const { videoUri, videoUuid, videoTitle, assetId, screenName, galleryIndex, selectedGalleryIndex } = props
  const hasLiveAds = useAppSelector(selectEnableIMA) && videoTitle === LIVE_TITLE
  const assetKey = hasLiveAds ? assetId : undefined
  const [video, setVideo] = useState({ uuid: videoUuid, url: videoUri })
  const hasNewUrl = withoutQuery(video.url) !== withoutQuery(videoUri)
  if (video.uuid !== videoUuid || (hasNewUrl && !(shouldKeepSource && videoUuid)))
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
