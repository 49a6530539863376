/*
 * Mimics the small card while its story loads, with one shimmering block for the image and three
 * for the texts.
 */
import { StyleSheet, View } from 'react-native'
import { Shimmer } from './Shimmer'
import { generateSmallTeaserCardStyles } from './SmallTeaserCard.styles'
import { NO_THEME, type TeaserCardTheme } from './TeaserCardTheme'

/** Placeholder with the size of the small card and a block for each of its parts. */
export function SmallTeaserCardLoading({ theme = NO_THEME }: { theme?: TeaserCardTheme }) {
  // Reusing the real card's styles keeps the list from jumping when the story replaces the
  // placeholder.
  const { card, image, column } = generateSmallTeaserCardStyles(theme)
  return (
    <View style={card}>
      <Shimmer theme={theme} style={image} />
      <View style={column}>
        <Shimmer theme={theme} style={styles.infoBar} />
        <Shimmer theme={theme} style={styles.firstLine} />
        <Shimmer theme={theme} style={styles.secondLine} />
      </View>
    </View>
  )
}

/**
 * The three blocks and their margins add up to 16 + 22 + 26 = 64, less than the default image's
 * 112, so they don't stretch the card.
 */
const line = { height: 16, borderRadius: 5 }
const styles = StyleSheet.create({
  infoBar: { ...line, width: 100 },
  firstLine: { ...line, marginTop: 6 },
  secondLine: { ...line, marginTop: 10 },
})
