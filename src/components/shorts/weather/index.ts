export { WeatherWidgetShorts } from './WeatherWidgetShorts'
