/*
 * Draws bundled icon paths as SVG, without an icon font. `cssInterop` turns class names into
 * `style`, the colour is read from there and handed to `Svg`, and the path picks it up through
 * `currentColor`. The view around the drawing carries the accessibility props and the test ID.
 */
import { cssInterop } from 'nativewind'
import { StyleSheet, View, type ColorValue, type TextStyle, type ViewProps } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { getIconAccessibility } from './getIconAccessibility'

/** Only the icons that the app shows, with their paths from `@mdi/svg`. The font with all icons has 1.3 MB. */
const outlines = {
  'weather-windy':
    'M4,10A1,1 0 0,1 3,9A1,1 0 0,1 4,8H12A2,2 0 0,0 14,6A2,2 0 0,0 12,4C11.45,4 10.95,4.22 10.59,4.59C10.2,5 9.56,5 9.17,4.59C8.78,4.2 8.78,3.56 9.17,3.17C9.9,2.45 10.9,2 12,2A4,4 0 0,1 16,6A4,4 0 0,1 12,10H4M19,12A1,1 0 0,0 20,11A1,1 0 0,0 19,10C18.72,10 18.47,10.11 18.29,10.29C17.9,10.68 17.27,10.68 16.88,10.29C16.5,9.9 16.5,9.27 16.88,8.88C17.42,8.34 18.17,8 19,8A3,3 0 0,1 22,11A3,3 0 0,1 19,14H5A1,1 0 0,1 4,13A1,1 0 0,1 5,12H19M18,18H4A1,1 0 0,1 3,17A1,1 0 0,1 4,16H18A3,3 0 0,1 21,19A3,3 0 0,1 18,22C17.17,22 16.42,21.66 15.88,21.12C15.5,20.73 15.5,20.1 15.88,19.71C16.27,19.32 16.9,19.32 17.29,19.71C17.47,19.89 17.72,20 18,20A1,1 0 0,0 19,19A1,1 0 0,0 18,18Z',
}

type MaterialCommunityIconProps = Pick<ViewProps, 'accessibilityLabel' | 'testID'> & {
  /**
   * Limited to the keys of `outlines`, so a new icon needs its path there before its name
   * compiles.
   */
  name: keyof typeof outlines
  /**
   * Width and height of the drawing. The paths use a 24-unit square, so at size 48 one unit of the
   * path is 2 wide.
   */
  size: number
  /**
   * Takes precedence over a colour from `style` or a class name.
   */
  color?: ColorValue
  style?: TextStyle
}

export const MaterialCommunityIcon = cssInterop(
  ({ name, size, color, style, ...view }: MaterialCommunityIconProps) => (
    <View {...getIconAccessibility(view)} {...view}>
      <Svg
        viewBox="0 0 24 24"
        width={size}
        height={size}
        // On Android, `Svg` doesn't take its colour from `style`.
        color={color ?? StyleSheet.flatten(style)?.color}
        style={[style]}
      >
        <Path d={outlines[name]} fill="currentColor" />
      </Svg>
    </View>
  ),
  { className: 'style' },
)
