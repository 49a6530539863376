export { InteractiveRadar } from './InteractiveRadar'
export { TrafficMap } from './TrafficMap'
export { WeatherMapWithKeys } from './WeatherMapWithKeys'
