import { StyleSheet, type ColorValue, type DimensionValue } from 'react-native'

/** Maximum font scales. Beyond them, the text doesn't grow with the system's font size. */
export const maxFontScales = { place: 1.3, date: 1.7, temperature: 1.3, condition: 2, extra: 1.8 }

export const iconDiameter = 46

export type CurrentForecastTheme = {
  fontColor?: ColorValue
  accentColor?: ColorValue
  width?: DimensionValue
}

/** If `wrapped`, the details are below the temperature, because there is no room beside it. */
export const generateCurrentForecastStyles = (wrapped: boolean, theme: CurrentForecastTheme) => {
  const text = { color: theme.fontColor ?? 'white', fontWeight: '600' } as const
  return StyleSheet.create({
    container: { width: theme.width ?? '100%' },
    top: { marginBottom: wrapped ? 20 : 100 },
    city: { ...text, fontSize: 48 },
    state: { fontSize: 24, marginBottom: 5 },
    date: { ...text, fontSize: 18 },
    info: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
    temperature: { ...text, fontSize: 100 },
    condition: {
      flexDirection: 'row',
      alignItems: 'center',
      columnGap: 10,
      marginBottom: wrapped ? 35 : 0,
    },
    conditionLine: { ...text, fontSize: 20 },
    extra: { alignItems: wrapped ? 'flex-start' : 'flex-end', rowGap: 10 },
    extraText: { ...text, fontSize: 18 },
  })
}
