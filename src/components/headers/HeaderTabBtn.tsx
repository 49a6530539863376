/*
 * Draws a pressable box with an SVG icon from a URL, and hands a menu glyph of the same height and
 * colour to the image as its fallback.
 */
import { Pressable, StyleSheet, type ColorValue } from 'react-native'
import { Locators } from '@/theme/Locators'
import { CacheableSvgImage } from '../kit/fileCache'
import { IonIcon } from '../kit/icons'

type HeaderTabBtnProps = {
  iconUrl: string
  iconHeight: number
  /**
   * Defaults to `iconHeight`, so a height of 24 alone gives a 24 by 24 icon.
   */
  iconWidth?: number
  iconColor?: ColorValue
  backgroundColor?: ColorValue
  onPress: () => void
}

/** Square menu button at the left of the tab screens' header. */
export function HeaderTabBtn({
  iconUrl,
  iconHeight,
  iconWidth = iconHeight,
  iconColor = 'black',
  backgroundColor,
  onPress,
}: HeaderTabBtnProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Menu"
      testID={Locators.HamburgerIcon}
      hitSlop={8}
      style={[styles.button, { backgroundColor }]}
      onPress={onPress}
    >
      <CacheableSvgImage
        key={iconUrl}
        url={iconUrl}
        style={{ width: iconWidth, height: iconHeight, color: iconColor }}
        fallback={<IonIcon name="menu" size={iconHeight} color={iconColor} />}
      />
    </Pressable>
  )
}

/**
 * With the `hitSlop` of 8 on each side, the touch area is 34 + 2 * 8 = 50 points wide and high.
 */
const styles = StyleSheet.create({
  button: { width: 34, height: 34, alignItems: 'center', justifyContent: 'center' },
})
