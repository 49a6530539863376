import { useEffect, useEffectEvent, useState } from 'react'
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AppLayer } from '@/components/kit/appLayer'
import { DelayedSpinner } from '@/components/kit/DelayedSpinner'
import { useBlockNewPrompts } from '@/components/kit/prompts'
import { showLoadingFailure, useOwnSnackBar } from '@/components/kit/snackBar'
import { useTimeLimit } from '@/components/kit/useTimeLimit'
import { selectKetchProperty } from '@/config'
import { retryEvents } from '@/data/connection/retryEvents'
import { useAutoRetry } from '@/data/connection/useAutoRetry'
import { useScreenChange } from '@/navigation'
import { consentPage, consentService, readConsentMessage } from '@/platform/consent'
import { openUrl } from '@/platform/openUrl'
import { WebView } from '@/platform/webView'
import { getAnalytics4, type ConsentUpdate } from '@/services/analytics'
import { handleAirshipKetchConsent } from '@/services/push'

/** The station group's account at the consent service. */
const ORGANIZATION = 'brakmont'

const LOAD_TIMEOUT_MS = 15_000

/**
 * A "closed" form is hidden, but stays mounted, because its page still has to send the reader's answer. A form that is
 * "gone" or "missing" is not rendered. "missing" means that it has failed to load.
 */
type Status = 'coming' | 'shown' | 'closed' | 'gone' | 'missing'

/** `isWanted` is true if the reader has opened the form. If not, the consent service decides whether to show it. */
const newPage = (load: number, isWanted: boolean) => ({
  load,
  isWanted,
  pageUrl: consentService.getPageUrl(),
  status: 'coming' as Status,
})

function handleConsent(consent: ConsentUpdate) {
  void handleAirshipKetchConsent(consent)
  void getAnalytics4().setConsent(consent)
}

/** Opens a link of the form in the browser. Returns false, so that the web view doesn't navigate away from the form. */
function openOutside(url: string) {
  openUrl(url).catch(() => {})
  return false
}

/**
 * Page of the consent service. It asks for consent if the reader has not answered yet. Later, the reader can open it
 * again to change the answer.
 */
export function ConsentForm() {
  const [{ load, isWanted, pageUrl, status }, setPage] = useState(() => newPage(0, false))
  /** Ignores a status from a page that has already been replaced by a newer one. */
  const setStatus = (next: Status) =>
    setPage((page) => (page.load === load ? { ...page, status: next } : page))
  const isAwaited = isWanted && status === 'coming'
  const isOpen = isAwaited || status === 'shown'
  const failure = useOwnSnackBar()
  const { top, bottom } = useSafeAreaInsets()
  // While the form loads, prevent new prompts. Otherwise the system could ask about notifications above the form, or a
  // hint could appear below it.
  useBlockNewPrompts(status === 'coming')
  // When another screen opens, close the form if the reader has opened it. If the service has opened it, the form
  // stays, because it still needs an answer.
  useScreenChange(isOpen && isWanted, () => setStatus('gone'))

  const openForm = useEffectEvent(() => {
    failure.hide()
    setPage(newPage(load + 1, true))
  })
  useEffect(() => consentService.onFormRequested(() => openForm()), [])

  const loadQuestion = () => {
    if (!isOpen) setPage(newPage(load + 1, false))
  }
  const reloadQuestion = useEffectEvent(loadQuestion)
  useEffect(() => consentService.onIdentitiesChange(() => reloadQuestion()), [])
  useAutoRetry(status === 'missing', loadQuestion)

  function handleFailure() {
    setStatus('missing')
    if (isWanted)
      failure.keep(showLoadingFailure(retryEvents.isConnected(), consentService.showPreferenceExperience))
  }
  useTimeLimit(status === 'coming', LOAD_TIMEOUT_MS, handleFailure, load)

  function handleMessage(data: string) {
    const { event, consent } = readConsentMessage(data) ?? {}
    switch (event) {
      case 'consent':
        if (consent) handleConsent(consent)
        break
      case 'shown':
        failure.hide()
        setStatus('shown')
        break
      case 'hidden':
        setStatus('closed')
        break
      case 'settled':
        // The consent service doesn't have to ask this reader. Remove the form, unless the reader has opened it.
        if (!isWanted) setStatus('gone')
        break
      case 'left':
        setStatus('gone')
        break
      case 'failed':
        handleFailure()
    }
  }

  if (status === 'gone' || status === 'missing') return null
  return (
    <AppLayer isOpen={isOpen} onBack={() => setStatus('gone')}>
      <KeyboardAvoidingView behavior="padding" style={styles.full}>
        <View style={[styles.full, { paddingTop: top, paddingBottom: bottom }]}>
          <WebView
            key={load}
            testID="consent-form"
            source={{
              html: consentPage({
                organizationCode: ORGANIZATION,
                propertyCode: selectKetchProperty(),
                opensForm: isWanted,
              }),
              baseUrl: pageUrl,
            }}
            style={styles.page}
            shouldLoad={openOutside}
            onMessage={({ data }) => handleMessage(data)}
            onRestart={() => setStatus(isOpen ? 'coming' : 'missing')}
          />
        </View>
      </KeyboardAvoidingView>
      {isAwaited && <DelayedSpinner style={[StyleSheet.absoluteFill, styles.wait]} />}
    </AppLayer>
  )
}

const styles = StyleSheet.create({
  full: { flex: 1 },
  page: { backgroundColor: 'transparent' },
  wait: { backgroundColor: 'rgba(0, 0, 0, 0.3)' },
})
