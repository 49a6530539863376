/*
 * Builds the search screen's styles; the theme's container values override the flex and top
 * padding given here.
 */
import { StyleSheet } from 'react-native'
import type { selectWeatherSearchScreenTheme } from '@/data/theme'

export type WeatherSearchTheme = ReturnType<typeof selectWeatherSearchScreenTheme>

export const generateWeatherSearchStyles = ({ container }: WeatherSearchTheme) =>
  StyleSheet.create({ container: { flex: 1, paddingTop: 8, ...container }, list: { paddingVertical: 8 } })
