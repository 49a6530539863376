import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit'
import { ERRORS } from '@/lib/errors'
import { withoutDuplicates } from '@/lib/withoutDuplicates'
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

/** Whether a response contains alerts. Any other response counts as failed, not as an empty list of alerts. */
const isAlertsResponse = ({ ok }: Response, body: Partial<AlertsResponse> | null) =>
  ok && Array.isArray(body?.data)

/** Query for the station's alerts, without the urgent alerts that the reader has dismissed. */
export const alertsEndpoint = quillmarkApi.injectEndpoints({
  endpoints: (build) => ({
    getAlerts: build.query<Alerts, void>({
      query: () => ({ url: ALERTS_ENDPOINT, validateStatus: isAlertsResponse }),
      // If the request fails, the cached alerts stay. Remove dismissed alerts from them, so that none reappears.
      onQueryStarted: (_, { dispatch }) => dispatch(dropDismissedAlerts()),
      async transformResponse({ data: [alerts] }: AlertsResponse, meta) {
        if (!meta) return { urgent: [], general: [] }
        const { stationUrl = '', defaultImage = '', alertCarouselTheme } = meta
        const toModel = (items: unknown) =>
          mapAlertsResponseToModel(items, stationUrl, defaultImage, alertCarouselTheme)
        return {
          urgent: await removeDismissedAlerts(withoutDuplicates(toModel(alerts?.urgent))),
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

/** Dismisses an urgent alert permanently. */
export const removeDismissedAlertItem =
  (uuid: string): AlertsThunk =>
  async (dispatch) => {
    // If the dismissal cannot be stored, the alert stays in the cached list and can reappear.
    await saveDismissedAlertUUIDInLocalStorage(uuid).catch((error) => crashReporter().log(String(error)))
    await dispatch(dropDismissedAlerts())
  }

export const { useGetAlertsQuery, usePrefetch: usePrefetchAlerts } = alertsEndpoint
