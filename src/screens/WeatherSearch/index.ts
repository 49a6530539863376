export { ConnectedWeatherSearchScreen as default } from './WeatherSearchScreen.connector'
