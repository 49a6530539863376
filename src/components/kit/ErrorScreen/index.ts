export { ConnectedErrorScreen } from './ConnectedErrorScreen'
export { ErrorScreen } from './ErrorScreen'
