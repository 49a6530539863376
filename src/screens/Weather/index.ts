export { ConnectedWeatherScreen as default } from './WeatherScreen.connector'
