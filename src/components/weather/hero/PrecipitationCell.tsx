import { StyleSheet, View, type TextStyle } from 'react-native'
import { WeatherIcon } from '../WeatherIcon'
import { TextCell, useTextScale } from './TextCell'

const precipitationIconDiameter = 20
const CHANCE_WIDTH = 44

type PrecipitationCellProps = {
  /** Share of the row's free space that the cell takes. */
  share: number
  iconUrl: string
  chance: string | null
  theme: TextStyle
  testID: string
}

/** Chance of rain or snow, with an icon. Last cell of a row. */
export function PrecipitationCell({ share, iconUrl, chance, theme, testID }: PrecipitationCellProps) {
  const flexBasis = precipitationIconDiameter + CHANCE_WIDTH * useTextScale()
  return (
    <View style={[styles.cell, { flexGrow: share, flexBasis }]}>
      <WeatherIcon url={iconUrl} size={precipitationIconDiameter} color={theme.color} />
      <TextCell width={CHANCE_WIDTH} share={1} style={theme} testID={testID}>
        {chance}
      </TextCell>
    </View>
  )
}

const styles = StyleSheet.create({ cell: { flexDirection: 'row', alignItems: 'center' } })
