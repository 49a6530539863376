/*
 * Lists today's record high and low as two rows with the same layout, built from one array. Each
 * row shows an arrow, a label, the temperature in the arrow's colour and the year. Without data,
 * both rows keep their icon and label, and the temperature and year stay empty.
 */
import { useMemo } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { IonIcon } from '@/components/kit/icons'
import type { HistoricAverages } from '@/data/weather'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'
import { Locators } from '@/theme/Locators'

type TodaysRecordProps = {
  /**
   * Can be undefined, so each field below is read with `?.`. A record of 0 still counts as a value
   * and appears as "0° F".
   */
  historicWeatherData?: HistoricAverages
  theme: ApplicationTheme['weatherScreen']['todaysRecord']
}

/** Formats a temperature as "104° F". Empty when there is no value. */
export const formatTemp = (value?: string | number) => (value || value === 0 ? `${value}° F` : '')

/** Highest and lowest temperatures ever recorded on today's date, each with its year. */
export function TodaysRecord({ historicWeatherData, theme }: TodaysRecordProps) {
  const styles = useMemo(() => styleGenerator(theme), [theme])
  // The label is also the React key of its row, so the labels must differ. Of the date, only the
  // part before the first hyphen is shown: "1936-07-14" gives "1936".
  const records = [
    {
      icon: 'arrow-up',
      label: 'Record High',
      color: theme.highColor,
      temperature: historicWeatherData?.recordHighTemperatureF,
      date: historicWeatherData?.recordHighTemperatureDate,
      testID: Locators.HighRecord,
    },
    {
      icon: 'arrow-down',
      label: 'Record Low',
      color: theme.lowColor,
      temperature: historicWeatherData?.recordLowTemperatureF,
      date: historicWeatherData?.recordLowTemperatureDate,
      testID: Locators.LowRecord,
    },
  ] as const

  return (
    <View style={styles.block}>
      {records.map(({ icon, label, color, temperature, date, testID }) => (
        <View key={label} style={styles.line}>
          <IonIcon name={icon} size={17} color={color} />
          <Text style={styles.label}>{label}</Text>
          <View style={styles.record}>
            <Text style={[styles.value, { color }]} testID={testID}>
              {formatTemp(temperature)}
            </Text>
            <Text style={styles.text}>{date?.split('-')[0]}</Text>
          </View>
        </View>
      ))}
    </View>
  )
}

/**
 * `marginLeft: 'auto'` in `record` pushes the temperature and year to the right edge, also after
 * they have wrapped. The colours for high and low are not included here, because they differ by
 * row and are added during rendering.
 */
const styleGenerator = ({ labelColor }: TodaysRecordProps['theme']) => {
  // `as const` keeps the type of `fontWeight` as 'bold'. As a plain string, it would not be
  // accepted as a text style once it is spread into the others.
  const text = { color: labelColor, fontSize: 16, fontWeight: 'bold' } as const
  return StyleSheet.create({
    block: { width: '100%', marginTop: 6, marginBottom: 16 },
    line: {
      flexDirection: 'row',
      // With a large font, the temperature and the year wrap to a second line.
      flexWrap: 'wrap',
      alignItems: 'center',
      minHeight: 40,
      paddingVertical: 4,
      paddingLeft: 14,
      paddingRight: 16,
    },
    text,
    label: { ...text, marginLeft: 8 },
    record: { flexDirection: 'row', marginLeft: 'auto' },
    value: { ...text, marginRight: 20 },
  })
}
