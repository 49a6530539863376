import { View } from 'react-native'
import { useLargeTeaserHeight } from './LargeTeaserCard.styles'
import { Shimmer } from './Shimmer'
import { generateSmallTeaserCardStyles } from './SmallTeaserCard.styles'
import { NO_THEME, type TeaserCardTheme } from './TeaserCardTheme'

/** Placeholder with the height of the large card, in the frame of the small card. */
export function LargeTeaserCardLoading({ theme = NO_THEME }: { theme?: TeaserCardTheme }) {
  const height = useLargeTeaserHeight()
  return (
    <View style={generateSmallTeaserCardStyles(theme).frame}>
      <Shimmer theme={theme} style={{ height }} />
    </View>
  )
}
