import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit'
import { ERRORS } from '@/lib/errors'
import { withoutRepeats } from '@/lib/withoutRepeats'
import { crashReporter, reportError } from '@/platform/crashReporter'
import { ALERTS_ENDPOINT } from '../http'
import { quillmarkApi } from '../quillmarkApi'
import type { RootState } from '../rootReducer'
import type { Alerts } from './Alert'
import {
  fetchDismissedAlertsFromLocalStorage,
  removeDismissedAlerts,
  saveDismissedAlertUUIDInLocalStorage,
} from './dismissedAlerts'
import { mapAlertsResponseToModel } from './mapAlertsResponseToModel'

type AlertsThunk = ThunkAction<Promise<void>, RootState, unknown, UnknownAction>

type AlertsResponse = { data: ({ urgent?: unknown; general?: unknown } | null)[] }

/** Anything else counts as a failure: it does not mean that there are no alerts. */
const holdsAlerts = ({ ok }: Response, body: Partial<AlertsResponse> | null) =>
  ok && Array.isArray(body?.data)

/** The station's alerts; only urgent ones can be dismissed. */
export const alertsEndpoint = quillmarkApi.injectEndpoints({
  endpoints: (build) => ({
    getAlerts: build.query<Alerts, void>({
      query: () => ({ url: ALERTS_ENDPOINT, validateStatus: holdsAlerts }),
      // Should this run fail, the lists of the last good one stay, but no alert comes back with them.
      onQueryStarted: (_, { dispatch }) => dispatch(dropDismissedAlerts()),
      async transformResponse({ data: [alerts] }: AlertsResponse, meta) {
        if (!meta) return { urgent: [], general: [] }
        const { stationUrl = '', defaultImage = '', alertCarouselTheme } = meta
        const toModel = (items: unknown) =>
          mapAlertsResponseToModel(items, stationUrl, defaultImage, alertCarouselTheme)
        return {
          urgent: await removeDismissedAlerts(withoutRepeats(toModel(alerts?.urgent))),
          general: toModel(alerts?.general),
        }
      },
      transformErrorResponse: (error) => {
        reportError(error, ERRORS.ALERT_FETCH)
        return error
      },
    }),
  }),
})

export const selectHasUrgentAlerts = (state: RootState) =>
  Boolean(alertsEndpoint.endpoints.getAlerts.select()(state).data?.urgent.length)

/** Takes what the reader has dismissed out of the urgent alerts that the app holds. */
const dropDismissedAlerts = (): AlertsThunk => async (dispatch, getState) => {
  if (!selectHasUrgentAlerts(getState())) return
  const dismissed = await fetchDismissedAlertsFromLocalStorage()
  dispatch(
    alertsEndpoint.util.updateQueryData('getAlerts', undefined, (alerts) => {
      if (alerts.urgent.some(({ uuid }) => dismissed.includes(uuid)))
        alerts.urgent = alerts.urgent.filter(({ uuid }) => !dismissed.includes(uuid))
    }),
  )
}

/** Dismisses an urgent alert for good. */
export const removeDismissedAlertItem =
  (uuid: string): AlertsThunk =>
  async (dispatch) => {
    // An alert whose dismissal cannot be stored comes back with the next poll.
    await saveDismissedAlertUUIDInLocalStorage(uuid).catch((error) => crashReporter().log(String(error)))
    await dispatch(dropDismissedAlerts())
  }

export const { useGetAlertsQuery, usePrefetch: usePrefetchAlerts } = alertsEndpoint
