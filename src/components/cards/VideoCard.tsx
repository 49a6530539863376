/*
 * Renders a pressable row with a video's poster, badges and title. The theme becomes a style sheet
 * that the card shares with its badge. The poster's address passes through `useFreshPoster`, which
 * rerenders the card every minute for a live thumbnail. The remaining props go to the `Pressable`,
 * where they can replace the role but not the style.
 */
import { useMemo } from 'react'
import { Pressable, Text, View, type PressableProps } from 'react-native'
import { BrakmontImage } from '../kit/BrakmontImage'
import { useFreshPoster } from './useFreshPoster'
import { generateVideoCardStyles, type VideoCardTheme } from './VideoCard.styles'

type VideoCardStyles = ReturnType<typeof generateVideoCardStyles>

/**
 * The default applies only if `text` is undefined. `VideoCard` passes a string in every case, an
 * empty one if it has no `strings`.
 */
export const NowPlaying = ({ styles, text = 'Now Playing' }: { styles: VideoCardStyles; text?: string }) => (
  <View style={styles.nowPlaying} testID="now-playing-block">
    <Text style={styles.nowPlayingText}>{text}</Text>
  </View>
)

type VideoCardProps = Omit<PressableProps, 'style' | 'children'> & {
  imageUri: string
  title: string
  nowPlaying?: boolean
  upNext?: boolean
  strings?: { nowPlaying: string; upNext: string }
  isLiveSection?: boolean
  /** Length of the video, such as "2:05". Empty when unknown. */
  duration?: string
  /** Age of the video, such as "12m". Empty when unknown. */
  timeSincePublish?: string
  theme: VideoCardTheme
}

/**
 * If both flags are set, `nowPlaying` decides the badge's text and `upNext` has no effect.
 */
export function VideoCard({
  imageUri,
  title,
  nowPlaying = false,
  upNext = false,
  strings,
  isLiveSection = false,
  duration = '',
  timeSincePublish = '',
  theme,
  ...pressableProps
}: VideoCardProps) {
  // Compares the theme by identity. A caller that keeps the same theme object avoids a new style
  // sheet on every render.
  const styles = useMemo(() => generateVideoCardStyles(theme), [theme])
  const poster = useFreshPoster(imageUri)
  // Any lowercase "s" hides the age: "45s" is hidden, while "12m" and "1mo" are shown.
  const isAgeShown = timeSincePublish !== '' && !isLiveSection && !timeSincePublish.includes('s')
  return (
    <Pressable
      accessibilityRole="button"
      {...pressableProps}
      style={[styles.videoCard, nowPlaying && styles.videoCardActive]}
    >
      <View style={styles.posterBlock}>
        <BrakmontImage uri={poster} style={styles.image} testID="video-card-thumbnail" />
        {(nowPlaying || upNext) && (
          <NowPlaying styles={styles} text={(nowPlaying ? strings?.nowPlaying : strings?.upNext) ?? ''} />
        )}
        <View style={styles.posterDescriptionBlock}>
          {isLiveSection && <Text style={[styles.nowPlayingText, styles.livePosterBlock]}>LIVE</Text>}
          {duration !== '' && <Text style={styles.nowPlayingText}>{duration}</Text>}
        </View>
      </View>
      <View style={styles.content}>
        {isAgeShown && <Text style={styles.timeSincePublishText}>{timeSincePublish}</Text>}
        <Text style={styles.title} numberOfLines={4}>
          {title}
        </Text>
      </View>
    </Pressable>
  )
}
