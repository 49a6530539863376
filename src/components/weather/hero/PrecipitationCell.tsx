import { StyleSheet, Text, View, type TextStyle } from 'react-native'
import { textOnSky } from '../textOnSky'
import { WeatherIcon } from '../WeatherIcon'

const precipitationIconDiameter = 20

type PrecipitationCellProps = {
  iconUrl: string
  chance: string | null
  /** Of the row's width, beside the other cells. */
  share: number
  theme: TextStyle
  testID: string
}

/** The chance of rain or snow, at the end of a row. */
export const PrecipitationCell = ({ iconUrl, chance, share, theme, testID }: PrecipitationCellProps) => (
  <View style={[styles.cell, { flex: share }]}>
    <WeatherIcon url={iconUrl} size={precipitationIconDiameter} color={theme.color} />
    <Text style={[styles.chance, theme]} testID={testID}>
      {chance}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  cell: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', columnGap: 2 },
  // Keeps the icons of all rows in one line.
  chance: { ...textOnSky, minWidth: 40, fontSize: 16 },
})
