import { generateLargeTeaserCardStyles, useLargeTeaserHeight } from './LargeTeaserCard.styles'
import { Shimmer } from './Shimmer'
import { NO_THEME, type TeaserCardTheme } from './TeaserCardTheme'

/** As large as the large card. */
export function LargeTeaserCardLoading({ theme = NO_THEME }: { theme?: TeaserCardTheme }) {
  const height = useLargeTeaserHeight()
  return <Shimmer theme={theme} style={[generateLargeTeaserCardStyles(theme).image, { height }]} />
}
