import { useCallback, useEffect, useMemo, useRef, useState } from 'react'
import { selectBaseSiteUrl } from '@/config'
import { ensureFullUrl } from '@/lib/links'
import { openLink } from '@/navigation'
import { appState } from '@/platform/appState'
import { homeScreenWidget } from '@/platform/widget'
import { fetchNotificationData, type NotificationData } from '@/services/push'

/** The link of a widget tap without the mark that tells it from other launch links; nothing for those. */
function readWidgetLink(url: string): string | undefined {
  try {
    const link = new URL(url)
    if (!link.searchParams.get('widget')) return undefined
    link.searchParams.delete('widget')
    return link.href
  } catch {
    return undefined
  }
}

/**
 * The links that reach the app from pushes and from its widget. Until start-up has ended, the latest is
 * held and handed on as `notificationData`; from then on each is opened at once.
 */
export function useOutsideUrls() {
  const isReady = useRef(false)
  const [held, setHeld] = useState<NotificationData>()

  const hold = useCallback(
    (notificationUrl?: string) => setHeld({ notificationUrl, timeReceived: String(Date.now()) }),
    [],
  )

  const onPushOpened = useCallback(
    (notificationUrl?: string) => {
      if (!isReady.current) hold(notificationUrl)
      else if (notificationUrl) openLink(ensureFullUrl(notificationUrl, selectBaseSiteUrl() ?? ''))
    },
    [hold],
  )

  useEffect(() => {
    const onWidgetUrl = (url: string | null) => {
      if (!url) return
      if (isReady.current) return openLink(url)
      const link = readWidgetLink(url)
      if (link) hold(link)
    }
    const ignoreFailure = () => {}

    homeScreenWidget.getInitialUrl().then(onWidgetUrl, ignoreFailure)
    const stopTaps = homeScreenWidget.onTeaserTapped(openLink)
    const stopState = appState.onChange((state) => {
      if (state === 'active') homeScreenWidget.getPendingWidgetUrl().then(onWidgetUrl, ignoreFailure)
    })
    return () => {
      stopTaps()
      stopState()
    }
  }, [hold])

  const updateInitializationScreenReadyStatus = useCallback(() => {
    isReady.current = true
  }, [])

  return {
    notificationData: useMemo(() => fetchNotificationData(held), [held]),
    onPushOpened,
    updateInitializationScreenReadyStatus,
  }
}
