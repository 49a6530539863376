export { InitializationScreen } from './InitializationScreen'
export { modalMap } from './modalMap'
