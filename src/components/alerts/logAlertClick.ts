import { selectPropertyConfigId } from '@/config'
import { Events4, getAnalytics4, ShortsClickSection } from '@/services/analytics'

type AlertClick = { content_name: string; content_text?: string; content_url?: string }

/** Logs a tap on an alert, in the classic view of the news unless told otherwise. */
export const logAlertClick = (click: AlertClick, clickSection: string = ShortsClickSection.Classic) =>
  void getAnalytics4().logEvent(Events4.AlertClicked, {
    ...click,
    click_section: clickSection,
    station: selectPropertyConfigId(),
  })
