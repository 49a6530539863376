/*
 * Supplies the large layout to the shared wrapper, which hands back the story's texts to be placed
 * on a gradient over the image. While loading, a placeholder takes the card's place.
 */
import { BrakmontImage } from '@/components/kit/BrakmontImage'
import { Gradient } from '@/components/kit/Gradient'
import { generateLargeTeaserCardStyles, useLargeTeaserHeight } from './LargeTeaserCard.styles'
import { LargeTeaserCardLoading } from './LargeTeaserCardLoading'
import type { TeaserCardProps } from './TeaserCardProps'
import { NO_THEME } from './TeaserCardTheme'
import { TeaserCardWrapper } from './TeaserCardWrapper'

/** Card with the headline on top of the story's image. */
export function LargeTeaserCard({
  isLoading,
  imageUri,
  theme = NO_THEME,
  testID = 'large-teaser-container',
  ...story
}: TeaserCardProps) {
  // Called before the loading check, so that the number of hooks stays the same when loading ends.
  const minHeight = useLargeTeaserHeight()
  if (isLoading) return <LargeTeaserCardLoading theme={theme} />
  const styles = generateLargeTeaserCardStyles(theme)
  // `story` is spread after `delayPressIn`, so a caller can override the delay, but not the props
  // that follow. `minHeight` lets a long headline stretch the image.
  return (
    <TeaserCardWrapper
      delayPressIn={50}
      {...story}
      theme={theme}
      testID={testID}
      styles={styles}
      iconSize={16}
      titleTestID="large-teaser-title"
      renderLayout={(texts) => (
        <BrakmontImage uri={imageUri} style={[styles.image, { minHeight }]} testID="large-image-background">
          <Gradient colors={styles.gradientColors} style={styles.gradient}>
            {texts}
          </Gradient>
        </BrakmontImage>
      )}
    />
  )
}
