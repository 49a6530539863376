/*
 * Chooses between a placeholder and the story's top, and lays out the latter. The stylesheet is
 * made here once and handed to the media and the dates, while the loader and the tags take their
 * styles from the theme. Once a load has finished, later loads no longer bring the placeholder
 * back.
 */
import { memo, useMemo, useState, type ReactNode } from 'react'
import { Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { useDeviceInfo } from '@/components/kit/useDeviceInfo'
import type { Story } from '@/data/story'
import type { GalleryImage, GalleryMediaItem } from '../gallery'
import { HeroLoader } from './HeroLoader'
import { HeroMedia } from './HeroMedia'
import { generateHeroStyles, type HeroTheme } from './HeroSection.styles'
import { RenderDate } from './RenderDate'
import { RenderStoryTags } from './RenderStoryTags'

/**
 * Must be in lower case, because the story's status is converted before the comparison. Other
 * statuses are not displayed.
 */
const VISIBLE_STATUSES = ['new', 'updated']

/**
 * `memo` compares these props by identity, so a newly created `controls` element or `media` array
 * renders the section again.
 */
type HeroSectionProps = {
  story?: Story
  loading: boolean
  media: GalleryMediaItem[]
  /** Shown when the story has no other image or video. */
  image?: GalleryImage
  strings: { byline: string }
  theme: HeroTheme
  style?: StyleProp<ViewStyle>
  stationTimezone?: string
  /** Shown below the image. */
  controls: ReactNode
  showTags: boolean
}

/** Top of a story: title, author, dates, images, controls and topics. */
export const HeroSection = memo(function HeroSection({
  story,
  loading,
  media,
  image,
  strings,
  theme,
  style,
  stationTimezone,
  controls,
  showTags,
}: HeroSectionProps) {
  const { isTablet } = useDeviceInfo()
  // Keeps the same style objects between renders until the theme or the device type changes.
  const styles = useMemo(() => generateHeroStyles(theme, isTablet), [theme, isTablet])
  // Keep showing a loaded story while it reloads.
  const [hasLoaded, setHasLoaded] = useState(!loading)
  // Setting state during rendering makes React render again at once, before the children, so the
  // placeholder doesn't flash. The check of `hasLoaded` stops this from repeating endlessly.
  if (!loading && !hasLoaded) setHasLoaded(true)

  // The story can still be undefined after loading has ended, and then the placeholder stays.
  if (!hasLoaded || !story) return <HeroLoader theme={theme.loaders} testID="hero-section-loader" />

  const { title, byLine, publishedDateTime, updatedDateTime, status, tags } = story
  return (
    <View style={style}>
      <Text style={styles.title} accessibilityRole="header">
        {title}
      </Text>
      <View style={styles.info}>
        <Text style={styles.byLine} testID="newsWriter">
          {`${strings.byline} ${byLine}`}
        </Text>
        {publishedDateTime !== '' && (
          <>
            <RenderDate
              styles={styles}
              date={publishedDateTime}
              stationTimezone={stationTimezone}
              testID="publishedTime"
            />
            <RenderDate
              styles={styles}
              date={updatedDateTime}
              stationTimezone={stationTimezone}
              isUpdated
              testID="UpdatedPublishedTime"
            />
          </>
        )}
        {VISIBLE_STATUSES.includes(status.toLowerCase()) && (
          <Text style={theme.status}>{` • ${status}`}</Text>
        )}
      </View>
      <HeroMedia media={media} image={image} storyTitle={title} styles={styles} />
      {controls}
      {showTags && <RenderStoryTags theme={theme} tags={tags} />}
    </View>
  )
})
