import { useMemo } from 'react'
import { VideoPlayer } from '@/components/video'
import { SCREENS } from '@/navigation'
import type { GenerateVideoAdTagUrl } from './EmbedSettings'
import { pictureSize } from './pictureSize'

type EmbedVideoProps = {
  videoUri: string
  title: string
  thumbUrl: string
  width: number
  placement: Parameters<GenerateVideoAdTagUrl>[1]
  generateVideoAdTagUrl: GenerateVideoAdTagUrl
}

/** The player inside a story's text. */
export function EmbedVideo(props: EmbedVideoProps) {
  const { videoUri, title, thumbUrl, width, placement, generateVideoAdTagUrl } = props
  const adTagUrl = useMemo(() => generateVideoAdTagUrl('VOD', placement), [generateVideoAdTagUrl, placement])
  return (
    <VideoPlayer
      videoUri={videoUri}
      videoTitle={title}
      thumbUrl={thumbUrl}
      adTagUrl={adTagUrl}
      screenName={SCREENS.STORY}
      allowUseNavigation
      externalStyles={pictureSize(width)}
    />
  )
}
