import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { Text, View } from 'react-native'
import { VideoPlayer, type VideoPlayerProps } from '@/components/video'
import { selectPropertyConfigId } from '@/config'
import { SCREENS, useAppRoute } from '@/navigation'
import { crashReporter } from '@/platform/crashReporter'
import { Events4, getAnalytics4, normalizeGalleryScreenClassPath } from '@/services/analytics'
import { GalleryEmbed, type GalleryImage, type GalleryMediaItem, type GalleryVideo } from '../gallery'
import { isVideo } from '../gallery/GalleryMediaItem'
import type { HeroStyles } from './HeroSection.styles'

type HeroMediaProps = {
  media: GalleryMediaItem[]
  /** Shown when `media` is empty. */
  image?: GalleryImage
  storyTitle: string
  styles: HeroStyles
}

type VidHeroProps = Pick<VideoPlayerProps, 'onPlay' | 'onEnd'> & {
  video: GalleryVideo
  title: string
  styles: HeroStyles
}

function VidHero({ video, title, styles, ...events }: VidHeroProps) {
  const { mediaSource, filename, adTagUrl, caption, uuid } = video
  useEffect(() => crashReporter().setAttribute('VideoURI', mediaSource), [mediaSource])
  return (
    <View style={styles.video}>
      <VideoPlayer
        testID="story-hero"
        screenName={SCREENS.STORY}
        videoUuid={uuid}
        videoTitle={title}
        videoUri={mediaSource}
        thumbUrl={filename}
        adTagUrl={adTagUrl}
        autostart={false}
        allowUseNavigation
        {...events}
      />
      {caption !== '' && caption !== 'undefined' && (
        <Text style={styles.caption} numberOfLines={2}>
          {caption}
        </Text>
      )}
    </View>
  )
}

/** Shows a single video in a player, and everything else in a gallery, even a single image. */
export function HeroMedia({ media, image, storyTitle, styles }: HeroMediaProps) {
  const { url } = useAppRoute<typeof SCREENS.STORY>().params
  /**
   * Id of a video that the reader has started. Its player stays until the video ends, even if images are added to the
   * story. Otherwise a gallery would replace the player at once.
   */
  const [startedUuid, setStartedUuid] = useState<string>()
  const isInFront = useIsFocused()
  // When another screen covers the story, the video's player is released. The reader then has to start the video again.
  if (!isInFront && startedUuid !== undefined) setStartedUuid(undefined)
  const pages = media.length > 0 ? media : image ? [image] : []
  const [first] = pages
  if (!first) return null
  if (isVideo(first) && (pages.length === 1 || first.uuid === startedUuid))
    return (
      <VidHero
        video={first}
        title={storyTitle}
        styles={styles}
        onPlay={() => setStartedUuid(first.uuid)}
        onEnd={() => setStartedUuid(undefined)}
      />
    )

  const logGallery = () =>
    getAnalytics4().logEvent(
      Events4.ScreenView,
      { station: selectPropertyConfigId(), screen: SCREENS.STORY, screen_type: SCREENS.STORY },
      { screen_class: normalizeGalleryScreenClassPath(url) ?? '/gallery' },
    )
  return <GalleryEmbed media={pages} onHeroPress={() => void logGallery()} />
}
