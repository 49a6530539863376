import type { TouchableOpacityProps } from 'react-native'
import type { TeaserCardTheme } from './TeaserCardTheme'

/** Props of the large and the small card. Additional props are passed to the touchable frame. */
export type TeaserCardProps = Omit<TouchableOpacityProps, 'onPress' | 'style' | 'children'> & {
  title?: string
  imageUri?: string
  storyStatus?: string
  channel?: string
  /** Short age of the story, such as "3h". */
  timeSincePublish?: string
  isSponsored?: boolean
  sponsorName?: string
  hasVideo?: boolean
  hasGallery?: boolean
  strings?: { sponsored: string }
  theme?: TeaserCardTheme
  onPress?: () => void
  /** Renders a placeholder of the same size. */
  isLoading?: boolean
}
