export { ConnectedStatusBar } from './ConnectedStatusBar'
