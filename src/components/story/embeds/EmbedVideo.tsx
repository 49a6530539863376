/*
 * Plays a story's video in a player sized to the available width, with an ad URL that depends on
 * where the video stands.
 */
import { useMemo } from 'react'
import { VideoPlayer } from '@/components/video'
import { AdsVideoType, type AdsVideo } from '@/data/ads'
import { SCREENS } from '@/navigation'
import type { GenerateVideoAdTagUrl } from './EmbedSettings'
import { getVideoSize } from './getVideoSize'

type EmbedVideoProps = {
  videoUri: string
  title: string
  thumbUrl: string
  width: number
  placement: AdsVideo
  generateVideoAdTagUrl: GenerateVideoAdTagUrl
}

export function EmbedVideo(props: EmbedVideoProps) {
  const { videoUri, title, thumbUrl, width, placement, generateVideoAdTagUrl } = props
  // The URL is kept while the function and the placement stay the same, so a new width resizes the
  // player without requesting another URL. Callers should therefore pass a stable function.
  const adTagUrl = useMemo(
    () => generateVideoAdTagUrl(AdsVideoType.VOD, placement),
    [generateVideoAdTagUrl, placement],
  )
  return (
    <VideoPlayer
      videoUri={videoUri}
      videoTitle={title}
      thumbUrl={thumbUrl}
      adTagUrl={adTagUrl}
      screenName={SCREENS.STORY}
      allowUseNavigation
      externalStyles={getVideoSize(width)}
    />
  )
}
