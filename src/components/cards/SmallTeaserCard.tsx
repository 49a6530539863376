/*
 * Supplies the small layout to the shared wrapper: the image on the left and the story's texts in
 * a column that takes the remaining width. While loading, a placeholder takes the card's place.
 */
import { View } from 'react-native'
import { BrakmontImage } from '@/components/kit/BrakmontImage'
import { generateSmallTeaserCardStyles } from './SmallTeaserCard.styles'
import { SmallTeaserCardLoading } from './SmallTeaserCardLoading'
import type { TeaserCardProps } from './TeaserCardProps'
import { NO_THEME } from './TeaserCardTheme'
import { TeaserCardWrapper } from './TeaserCardWrapper'

/** Card with the headline beside a square image. */
export function SmallTeaserCard({
  isLoading,
  imageUri,
  theme = NO_THEME,
  testID = 'teaser-card-wrapper',
  ...story
}: TeaserCardProps) {
  if (isLoading) return <SmallTeaserCardLoading theme={theme} />
  const styles = generateSmallTeaserCardStyles(theme)
  // `story` is spread before the fixed props, so a caller can change the press delay but not the
  // styles or the layout.
  return (
    <TeaserCardWrapper
      delayPressIn={60}
      {...story}
      theme={theme}
      testID={testID}
      styles={styles}
      iconSize={12}
      titleTestID="smallCard-title"
      renderLayout={(texts) => (
        <>
          <BrakmontImage uri={imageUri} style={styles.image} testID="smallCard-image" />
          <View style={styles.column}>{texts}</View>
        </>
      )}
    />
  )
}
