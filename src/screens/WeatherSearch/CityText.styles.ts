/*
 * Builds the styles of a place row from the search field's theme. Theme values are spread last in
 * `row` and `controlIcon`, so they override equal keys there.
 */
import { StyleSheet } from 'react-native'
import type { WeatherSearchTheme } from './WeatherSearchScreen.styles'

/**
 * `beforeControl` pads the end by 48, the width of `control`, because that button is positioned
 * absolutely and would otherwise cover a long name.
 */
export const generateCityTextStyles = ({
  input,
  cityListItem,
  closeButton,
}: WeatherSearchTheme['SearchField']) =>
  StyleSheet.create({
    row: {
      width: '92%',
      minHeight: 40,
      marginVertical: 4,
      alignSelf: 'center',
      borderRadius: 20,
      ...cityListItem,
    },
    outline: { borderWidth: 1, borderColor: input.activeBorderColor },
    place: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, borderRadius: 20 },
    beforeControl: { paddingEnd: 48 },
    text: { color: input.inputPlaceholderColor, fontSize: 16 },
    city: { flexShrink: 1, textTransform: 'capitalize' },
    state: { textTransform: 'uppercase' },
    control: {
      position: 'absolute',
      end: 0,
      top: 0,
      bottom: 0,
      width: 48,
      alignItems: 'center',
      justifyContent: 'center',
    },
    controlIcon: { fontSize: 20, ...closeButton },
  })
