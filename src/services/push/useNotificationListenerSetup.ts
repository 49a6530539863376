import { useEffect } from 'react'
import { ERRORS } from '@/lib/errors'
import { deepLinkingController, type navigationRef } from '@/navigation'
import { reportError } from '@/platform/crashReporter'
import { onNotificationOpened } from './openedNotifications'

type ListenerSetup = {
  initComplete: boolean
  completeInit: () => void
  navigation: Pick<typeof navigationRef, 'current'>
  baseSiteUrl: string
}

const openLink = (link: string) =>
  deepLinkingController(link).catch((error) => reportError(error, ERRORS.OPEN_URL))

/** Lets held notifications open, as soon as there is a navigator to open them in. */
export function useNotificationListenerSetup({
  initComplete,
  completeInit,
  navigation,
  baseSiteUrl,
}: ListenerSetup): void {
  useEffect(() => {
    if (!initComplete && navigation.current) onNotificationOpened(baseSiteUrl, openLink).then(completeInit)
  }, [initComplete, completeInit, navigation, baseSiteUrl])
}
