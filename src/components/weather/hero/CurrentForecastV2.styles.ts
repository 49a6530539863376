import { StyleSheet, type ColorValue } from 'react-native'
import { textOnSky } from '../textOnSky'

/** Maximum font scales. Beyond them, the text doesn't grow with the system's font size. */
export const maxFontScales = { coreInfo: 1.3, extraInfo: 1.8, condition: 2 }

const CONTENT_PADDING_HORIZONTAL = 24
export const iconDiameter = 32

/** If `wrapped`, the details are below the temperature, because there is no room beside it. */
export const generateCurrentForecastStyles = (wrapped: boolean, { fontColor }: { fontColor: ColorValue }) => {
  const text = { ...textOnSky, color: fontColor, fontSize: 16 }
  return StyleSheet.create({
    container: { paddingHorizontal: CONTENT_PADDING_HORIZONTAL, marginBottom: 32 },
    conditionRow: {
      flexDirection: 'row',
      alignItems: 'center',
      columnGap: 10,
      marginTop: wrapped ? 20 : 100,
      marginBottom: wrapped ? 35 : 0,
    },
    condition: { ...text, flexShrink: 1, fontSize: 20, fontWeight: '600' },
    info: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
    core: { flexDirection: 'row' },
    temperature: { ...text, fontSize: 96, fontWeight: '300' },
    hiLoTemperature: { ...text, fontWeight: 'bold', textAlign: 'center', marginTop: -10 },
    ring: { ...text, fontSize: 48, marginTop: 13 },
    details: {
      justifyContent: 'space-between',
      alignItems: wrapped ? 'flex-start' : 'flex-end',
      rowGap: 4,
      marginTop: 20,
    },
    detail: text,
    value: { fontWeight: 'bold' },
  })
}
