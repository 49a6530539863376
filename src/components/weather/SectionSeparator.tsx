/*
 * Draws a thin line in the weather theme's separator colour, with space below it but none above.
 */
import { View } from 'react-native'
import { useAppSelector } from '@/data/hooks'
import { selectWeatherScreenThemeConfig } from '@/data/theme'

export function SectionSeparator() {
  const { sectionSeparatorV2 } = useAppSelector(selectWeatherScreenThemeConfig)
  return <View style={{ borderBottomWidth: 1, borderBottomColor: sectionSeparatorV2, marginBottom: 10 }} />
}
