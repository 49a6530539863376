/*
 * Builds the widget's styles from defaults, an optional theme and the background colour of the
 * current weather. Theme values are spread after the defaults, so they win wherever they are set.
 */
import { StyleSheet, type ColorValue, type TextStyle, type ViewStyle } from 'react-native'
import { textOnSky } from '../textOnSky'

/**
 * Every field is optional. Spreading a missing one adds nothing, so an empty theme leaves the
 * defaults in place.
 */
export type WeatherWidgetTheme = {
  touchableContainer?: ViewStyle
  defaultBackgroundColor?: ColorValue
  temperatureTextStyle?: TextStyle
  hiLoTemperatureTextStyle?: TextStyle
  conditionTextStyle?: TextStyle
}

/**
 * Base for all text on the card. The white colour and the weight come after `textOnSky` and
 * override it, and the theme can still override both.
 */
const text: TextStyle = { ...textOnSky, color: 'white', fontWeight: '600' }

/**
 * An empty `backgroundColor` falls back to the theme's default colour. `background` fills the card
 * behind its content and serves both the image and the plain view that replaces it. The card clips
 * it to the rounded corners through `overflow`.
 */
export const generateWeatherWidgetStyles = (theme: WeatherWidgetTheme, backgroundColor: string) =>
  StyleSheet.create({
    card: {
      flex: 1,
      flexDirection: 'row',
      justifyContent: 'space-between',
      borderRadius: 15,
      overflow: 'hidden',
      paddingVertical: 5,
      paddingLeft: 15,
      paddingRight: 10,
      ...theme.touchableContainer,
    },
    background: {
      ...StyleSheet.absoluteFill,
      backgroundColor: backgroundColor || theme.defaultBackgroundColor,
    },
    temperatures: {
      flex: 1,
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'flex-end',
      columnGap: 4,
    },
    temperature: { ...text, fontSize: 48, ...theme.temperatureTextStyle },
    hiLoTemperature: {
      ...text,
      fontSize: 16,
      marginBottom: 10,
      flexGrow: 1,
      // Width of the text when it is broken into two lines. With less space, the text moves below the current
      // temperature.
      flexBasis: 56,
      ...theme.hiLoTemperatureTextStyle,
    },
    condition: { flexDirection: 'row', alignItems: 'center', maxWidth: '60%' },
    icon: { width: 41, height: 43, marginRight: 5 },
    conditionLines: { flexShrink: 1 },
    conditionLine: { ...text, fontSize: 14, ...theme.conditionTextStyle },
  })
