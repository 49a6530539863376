export * from './MOCK_WEATHER_RESPONSE'
export * from './mockWeatherData'
