import { StyleSheet, Text, useWindowDimensions, type TextProps } from 'react-native'
import { textOnSky } from '../textOnSky'

const MAX_FONT_SCALE = 1.3

/** How large the rows' texts are: they follow the system's letters so far as a row has room. */
export const useTextScale = () => Math.min(useWindowDimensions().fontScale, MAX_FONT_SCALE)

type TextCellProps = TextProps & {
  /** Of the longest text, in the system's usual letters. */
  width: number
  /** Of the room that the row has left. */
  share: number
}

/** A text in a row of the forecast. With the width as its basis, it stands in one column with those of other rows. */
export function TextCell({ width, share, style, ...text }: TextCellProps) {
  const flexBasis = width * useTextScale()
  return (
    <Text
      numberOfLines={1}
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      style={[styles.text, style, { flexGrow: share, flexBasis }]}
      {...text}
    />
  )
}

const styles = StyleSheet.create({ text: { ...textOnSky, fontSize: 16 } })
