import { useCallback, useMemo, useState } from 'react'
import { selectAlertTypes, useFlag } from '@/config'
import { removeDismissedAlertItem, useAlerts, type Alert } from '@/data/alerts'
import { useAppDispatch } from '@/data/hooks'

type TypeColors = ReturnType<typeof selectAlertTypes>[string]

export type DrawerAlert = Alert & { colors: TypeColors }

/** The drawer shows no alert whose type has no colours in the configuration. */
export const formatAlerts = (types: ReturnType<typeof selectAlertTypes>, alerts: Alert[] = []) =>
  alerts.flatMap((alert): DrawerAlert[] => {
    const colors = types[alert.alertType]
    return colors ? [{ ...alert, colors }] : []
  })

/** The urgent alerts; while the reader reads them, none comes or goes but those that the reader dismisses. */
export function useDrawerAlerts(isReading: boolean) {
  const dispatch = useAppDispatch()
  const types = useFlag(selectAlertTypes)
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
  const alerts = useMemo(() => shown.filter(({ uuid }) => !dismissed.includes(uuid)), [shown, dismissed])
  return { alerts, dismiss }
}
