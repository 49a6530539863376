import type { TouchableOpacityProps } from 'react-native'
import type { TeaserCardTheme } from './TeaserCardTheme'

/** What the large and the small card show of a story. Further properties go to the touchable frame. */
export type TeaserCardProps = Omit<TouchableOpacityProps, 'onPress' | 'style' | 'children'> & {
  title?: string
  imageUri?: string
  storyStatus?: string
  channel?: string
  /** A short age, as "3h". */
  timeSincePublish?: string
  isSponsored?: boolean
  sponsorName?: string
  hasVideo?: boolean
  hasGallery?: boolean
  strings?: { sponsored: string }
  theme?: TeaserCardTheme
  onPress?: () => void
  /** Draws a placeholder of the same size. */
  isLoading?: boolean
}
