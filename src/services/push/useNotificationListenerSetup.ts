import { useEffect } from 'react'
import { openLink, type navigationRef } from '@/navigation'
import { onNotificationOpened } from './openedNotifications'

type ListenerSetup = {
  initComplete: boolean
  completeInit: () => void
  navigation: Pick<typeof navigationRef, 'current'>
  baseSiteUrl: string
}

/** Lets held notifications open, as soon as there is a navigator to open them in. */
export function useNotificationListenerSetup({
  initComplete,
  completeInit,
  navigation,
  baseSiteUrl,
}: ListenerSetup): void {
  useEffect(() => {
    if (!initComplete && navigation.current)
      void onNotificationOpened(baseSiteUrl, openLink).then(completeInit)
  }, [initComplete, completeInit, navigation, baseSiteUrl])
}
