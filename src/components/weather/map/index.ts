export { InteractiveRadar } from './InteractiveRadar'
export { TrafficMap } from './TrafficMap'
export { WeatherMap } from './WeatherMap'
export { WeatherMapWithKeys } from './WeatherMapWithKeys'
