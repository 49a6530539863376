import { View, type ViewProps, type ViewStyle } from 'react-native'

export type GradientProps = ViewProps & { colors: readonly [string, string, ...string[]] }

/** Uses CSS. In browsers, the gradient library would measure its view in every frame and render twice. */
export const Gradient = ({ colors, style, ...view }: GradientProps) => (
  <View
    {...view}
    style={[style, { backgroundImage: `linear-gradient(${colors.join(', ')})` } as ViewStyle]}
  />
)
