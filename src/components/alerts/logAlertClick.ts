import { selectPropertyConfigId } from '@/config'
import { Events4, getAnalytics4, ShortsClickSection } from '@/services/analytics'

type AlertClick = { content_name: string; content_text?: string; content_url?: string }

/** Logs a press on an alert to analytics. `clickSection` is the view with the alert: shorts or the classic list. */
export const logAlertClick = (click: AlertClick, clickSection: string = ShortsClickSection.Classic) =>
  void getAnalytics4().logEvent(Events4.AlertClicked, {
    ...click,
    click_section: clickSection,
    station: selectPropertyConfigId(),
  })
