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
  /** The dot that tells whether the station is on air. */
  showLiveIndicator?: boolean
  isLive?: boolean
  theme?: { isLive?: ViewStyle; isNotLive?: ViewStyle }
}

/** A tab in a row of sections: a pill, with the row's margin before the first and after the last. */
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
