import { View, type ViewProps, type ViewStyle } from 'react-native'

export type GradientProps = ViewProps & { colors: readonly [string, string, ...string[]] }

/** A browser needs no more than a style; the library's own version is measured in every frame, and draws twice. */
export const Gradient = ({ colors, style, ...view }: GradientProps) => (
  <View
    {...view}
    style={[style, { backgroundImage: `linear-gradient(${colors.join(', ')})` } as ViewStyle]}
  />
)
