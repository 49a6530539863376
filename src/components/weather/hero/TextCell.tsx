import { StyleSheet, Text, useWindowDimensions, type TextProps } from 'react-native'
import { textOnSky } from '../textOnSky'

const MAX_FONT_SCALE = 1.3

/** Font scale of the rows. It follows the system's font size, up to a maximum for which the rows have room. */
export const useTextScale = () => Math.min(useWindowDimensions().fontScale, MAX_FONT_SCALE)

type TextCellProps = TextProps & {
  /** Width of the longest text at the normal font size. */
  width: number
  /** Share of the row's free space that the cell takes. */
  share: number
}

/** Text in a row of the forecast. `width` is the flex basis, so that the cells of all rows are aligned in columns. */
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
