import { useAppSelector } from '../hooks'
import { useGetAlertsQuery } from './alertsEndpoint'
import { selectIsExpandedAlerts } from './alertsSlice'

const POLL_INTERVAL = 10_000

/** Returns the station's alerts, and polls for new ones while mounted. All components with this hook share one poll. */
export function useAlerts() {
  const { data, error, isLoading } = useGetAlertsQuery(undefined, {
    pollingInterval: POLL_INTERVAL,
    skipPollingIfUnfocused: true,
    refetchOnFocus: true,
    // Without this selection, each poll would re-render all components with this hook, even if nothing has changed.
    selectFromResult: ({ data, error, isLoading }) => ({ data, error, isLoading }),
  })
  return {
    data,
    urgentAlerts: data?.urgent,
    generalAlerts: data?.general,
    /** Whether there are urgent alerts, which appear in a drawer at the bottom of the screen. */
    isVisible: Boolean(data?.urgent.length),
    isExpanded: useAppSelector(selectIsExpandedAlerts),
    error,
    isLoading,
  }
}
