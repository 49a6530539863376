import { stored } from '../stored'

const MOST_KEPT = 100

/** Unreadable, it counts as empty: better an alert too many than none. */
export const fetchDismissedAlertsFromLocalStorage = async () =>
  (await stored.ALERTS_DISMISSED.get().catch(() => null)) ?? []

/** The oldest makes room once the list is full. */
export async function saveDismissedAlertUUIDInLocalStorage(uuid: string): Promise<void> {
  await stored.ALERTS_DISMISSED.update((uuids) => [...(uuids ?? []), uuid].slice(-MOST_KEPT))
}

export async function removeDismissedAlerts<Item extends { uuid?: string }>(alerts: Item[]): Promise<Item[]> {
  if (alerts.length === 0) return []
  const dismissed = await fetchDismissedAlertsFromLocalStorage()
  return alerts.filter(({ uuid }) => !dismissed.includes(uuid ?? ''))
}
