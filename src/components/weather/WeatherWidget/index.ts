export * from './WeatherWidget'
export * from './WeatherWidget.styles'
