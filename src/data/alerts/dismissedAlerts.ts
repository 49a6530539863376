import { LocalStorageWrapper } from '@/platform/keyValueStore'

export const LocalStorageKeys = { ALERTS_DISMISSED: 'ALERTS_DISMISSED' } as const

const MOST_KEPT = 100

/** Unreadable, it counts as empty: better an alert too many than none. */
export const fetchDismissedAlertsFromLocalStorage = async () =>
  (await LocalStorageWrapper.get<string[]>(LocalStorageKeys.ALERTS_DISMISSED).catch(() => null)) ?? []

/** The oldest makes room once the list is full. */
export async function saveDismissedAlertUUIDInLocalStorage(uuid: string): Promise<void> {
  await LocalStorageWrapper.update<string[]>(LocalStorageKeys.ALERTS_DISMISSED, (stored) =>
    [...(stored ?? []), uuid].slice(-MOST_KEPT),
  )
}

export async function removeDismissedAlerts<Item extends { uuid?: string }>(alerts: Item[]): Promise<Item[]> {
  if (alerts.length === 0) return []
  const dismissed = await fetchDismissedAlertsFromLocalStorage()
  return alerts.filter(({ uuid }) => !dismissed.includes(uuid ?? ''))
}
