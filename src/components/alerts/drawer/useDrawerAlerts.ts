import { useCallback, useMemo, useState } from 'react'
import { selectAlertTypes } from '@/config'
import { removeDismissedAlertItem, useAlerts, type Alert } from '@/data/alerts'
import { useAppDispatch, useAppSelector } from '@/data/hooks'

type TypeColors = ReturnType<typeof selectAlertTypes>[string]

export type DrawerAlert = Alert & { colors: TypeColors }

/** Adds the colours of each alert's type. Skips alerts whose type has no colours in the configuration. */
export const formatAlerts = (types: ReturnType<typeof selectAlertTypes>, alerts: Alert[] = []) =>
  alerts.flatMap((alert): DrawerAlert[] => {
    const colors = types[alert.alertType]
    return colors ? [{ ...alert, colors }] : []
  })

/** Returns the current urgent alerts. While `isReading` is true, ended alerts disappear, but no new ones are added. */
export function useDrawerAlerts(isReading: boolean) {
  const dispatch = useAppDispatch()
  const types = useAppSelector(selectAlertTypes)
  const { urgentAlerts } = useAlerts()
  const latest = useMemo(() => formatAlerts(types, urgentAlerts), [types, urgentAlerts])
  const [shown, setShown] = useState(latest)
  if (!isReading && shown !== latest) setShown(latest)

  const [dismissed, setDismissed] = useState<string[]>([])
  const dismiss = useCallback(
    (uuid: string) => {
      setDismissed((uuids) => [...uuids, uuid])
      void dispatch(removeDismissedAlertItem(uuid))
    },
    [dispatch],
  )
  const alerts = useMemo(
    () =>
      shown
        .filter(({ uuid }) => !dismissed.includes(uuid))
        .flatMap(({ uuid }) => latest.find((alert) => alert.uuid === uuid) ?? []),
    [shown, latest, dismissed],
  )
  return { alerts, dismiss }
}
