import { stored } from '../stored'

const MAX_DISMISSED = 100

/** If the storage can't be read, returns an empty list, so that the failure doesn't hide all alerts. */
export const fetchDismissedAlertsFromLocalStorage = async () =>
  (await stored.ALERTS_DISMISSED.get().catch(() => null)) ?? []

/** When the list is full, the new id replaces the oldest one. */
export async function saveDismissedAlertUUIDInLocalStorage(uuid: string): Promise<void> {
  await stored.ALERTS_DISMISSED.update((uuids) => [...(uuids ?? []), uuid].slice(-MAX_DISMISSED))
}

export async function removeDismissedAlerts<Item extends { uuid?: string }>(alerts: Item[]): Promise<Item[]> {
  if (alerts.length === 0) return []
  const dismissed = await fetchDismissedAlertsFromLocalStorage()
  return alerts.filter(({ uuid }) => !dismissed.includes(uuid ?? ''))
}
