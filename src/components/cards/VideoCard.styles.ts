/*
 * Builds the style sheet of a video card from a theme and fixed measures. The card is a row: a
 * poster that starts at 16:9, then text that takes the remaining width. The image fills the poster
 * block absolutely, so the badges, not the image, determine how far that block grows.
 */
import { StyleSheet, type TextStyle } from 'react-native'
import { addAlpha } from '@/lib/addAlpha'
import { transparentize } from '@/lib/transparentize'

/**
 * A missing corner radius becomes 5, but a radius of 0 is kept, because the defaults use `??`.
 */
export type VideoCardTheme = {
  borderTopLeftRadius?: number
  borderTopRightRadius?: number
  borderBottomLeftRadius?: number
  borderBottomRightRadius?: number
  /** Background of the card whose video is playing. Rendered with a low opacity. */
  backgroundColor?: string
  title?: TextStyle
  timeSincePublishText?: TextStyle
}

const PADDING = 16
const GAP = 10
const POSTER_HEIGHT = 86
/**
 * 86 * 16 / 9 gives a width of about 152.9.
 */
const POSTER_WIDTH = (POSTER_HEIGHT * 16) / 9
const RADIUS = 5
const BADGE_COLOR = transparentize('#000', 50)

/**
 * The card is at least 86 + 2 * 16 = 118 high, so the poster fits between the paddings. Each badge
 * block repeats the radius of the image corner that it covers, or its square corner would stick
 * out. The automatic top margin pushes the description to the poster's bottom edge.
 */
export const generateVideoCardStyles = (theme: VideoCardTheme) =>
  StyleSheet.create({
    videoCard: {
      flexDirection: 'row',
      minHeight: POSTER_HEIGHT + 2 * PADDING,
      padding: PADDING,
      overflow: 'hidden',
    },
    videoCardActive: { backgroundColor: theme.backgroundColor && addAlpha(theme.backgroundColor, 12.5) },
    // The image grows when large text on it needs more space.
    posterBlock: {
      width: POSTER_WIDTH,
      minHeight: POSTER_HEIGHT,
      alignSelf: 'flex-start',
      alignItems: 'flex-start',
      marginRight: GAP,
    },
    image: {
      ...StyleSheet.absoluteFill,
      borderTopLeftRadius: theme.borderTopLeftRadius ?? RADIUS,
      borderTopRightRadius: theme.borderTopRightRadius ?? RADIUS,
      borderBottomLeftRadius: theme.borderBottomLeftRadius ?? RADIUS,
      borderBottomRightRadius: theme.borderBottomRightRadius ?? RADIUS,
    },
    content: { flex: 1 },
    title: { ...theme.title },
    timeSincePublishText: { ...theme.timeSincePublishText },
    nowPlaying: {
      borderTopLeftRadius: theme.borderTopLeftRadius ?? RADIUS,
      backgroundColor: BADGE_COLOR,
    },
    posterDescriptionBlock: {
      marginTop: 'auto',
      flexDirection: 'row',
      overflow: 'hidden',
      borderBottomLeftRadius: theme.borderBottomLeftRadius ?? RADIUS,
      backgroundColor: BADGE_COLOR,
    },
    livePosterBlock: { backgroundColor: '#DF0000' },
    nowPlayingText: {
      color: '#FFF',
      fontSize: 12,
      fontWeight: 'bold',
      textTransform: 'uppercase',
      paddingHorizontal: 8,
      paddingVertical: 4,
    },
  })
