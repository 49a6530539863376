import { useAppSelector } from '../hooks'
import { useGetAlertsQuery } from './alertsEndpoint'
import { selectIsExpandedAlerts } from './alertsSlice'

const POLL_INTERVAL = 10_000

/** The station's alerts, kept fresh while anything on screen uses them: one poll for all. */
export function useAlerts() {
  const { data, error, isLoading } = useGetAlertsQuery(undefined, {
    pollingInterval: POLL_INTERVAL,
    skipPollingIfUnfocused: true,
    // Without this, every poll would draw all users anew, also when nothing has changed.
    selectFromResult: ({ data, error, isLoading }) => ({ data, error, isLoading }),
  })
  return {
    data,
    urgentAlerts: data?.urgent,
    generalAlerts: data?.general,
    /** There are urgent alerts, and so the drawer stands at the bottom of the screen. */
    isVisible: Boolean(data?.urgent.length),
    isExpanded: useAppSelector(selectIsExpandedAlerts),
    error,
    isLoading,
  }
}
