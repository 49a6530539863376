export { ConnectedErrorScreen } from './ConnectedErrorScreen'
