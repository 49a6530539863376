export { ShortsGeneralAlerts } from './ShortsGeneralAlerts'
