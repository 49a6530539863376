/*
 * Draws one tab and shows its focus through the border colour. The border has the same width in
 * both states, so a change of focus doesn't move the neighbouring tabs.
 */
import {
  StyleSheet,
  Text,
  View,
  type ColorValue,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { Label } from './Label'

type TopTabLabelProps = {
  text: string
  focused: boolean
  textStyle?: StyleProp<TextStyle>
  isFirstSection?: boolean
  isLastSection?: boolean
  focusBorderColor: ColorValue
  unFocusedBorderColor: ColorValue
  showLiveIndicator?: boolean
  isLive?: boolean
  /**
   * Passed on to the live label, so it has no effect unless showLiveIndicator is set.
   */
  theme?: { isLive?: ViewStyle; isNotLive?: ViewStyle }
}

/** Pill-shaped tab in a row of sections. The first and the last tab also have the row's outer margin. */
export function TopTabLabel({
  text,
  focused,
  textStyle,
  isFirstSection,
  isLastSection,
  focusBorderColor,
  unFocusedBorderColor,
  showLiveIndicator,
  isLive,
  theme,
}: TopTabLabelProps) {
  return (
    <View
      style={[
        styles.pill,
        { borderColor: focused ? focusBorderColor : unFocusedBorderColor },
        isFirstSection && styles.first,
        isLastSection && styles.last,
      ]}
    >
      {showLiveIndicator && <Label isLive={isLive} theme={theme} style={styles.indicator} />}
      <Text style={textStyle}>{text}</Text>
    </View>
  )
}

/**
 * The radius is half the height of 34, which makes the ends round. Neighbouring tabs are 4 + 4 = 8
 * apart. marginLeft and marginRight take precedence over marginHorizontal, so a lone tab can have
 * 16 on both sides.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 34,
    paddingHorizontal: 14,
    marginHorizontal: 4,
    borderWidth: 1.5,
    borderRadius: 17,
  },
  first: { marginLeft: 16 },
  last: { marginRight: 16 },
  indicator: { marginRight: 6 },
})
