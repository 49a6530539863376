export { GeneralAlertScroller } from './GeneralAlertScroller'
export { logAlertClick } from './logAlertClick'
export { shouldCloseAlertsDrawer } from './shouldCloseAlertsDrawer'
