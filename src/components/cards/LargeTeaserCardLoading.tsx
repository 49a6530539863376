import { generateLargeTeaserCardStyles } from './LargeTeaserCard.styles'
import { Shimmer } from './Shimmer'
import { NO_THEME, type TeaserCardTheme } from './TeaserCardTheme'

/** As large as the large card. */
export const LargeTeaserCardLoading = ({ theme = NO_THEME }: { theme?: TeaserCardTheme }) => (
  <Shimmer theme={theme} style={generateLargeTeaserCardStyles(theme).image} />
)
