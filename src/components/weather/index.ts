export * from './formatWeatherConditionLines'
export * from './WeatherWidget'
