import { useEffect, useEffectEvent, useMemo, useRef, useState, useSyncExternalStore } from 'react'
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AppLayer } from '@/components/kit/appLayer'
import { LateSpinner } from '@/components/kit/LateSpinner'
import { showLoadingFailure, useOwnSnackBar } from '@/components/kit/snackBar'
import { useEmbedLoading } from '@/components/kit/useEmbedLoading'
import { selectKetchProperty } from '@/config'
import { retryMoments } from '@/data/retryMoments'
import { consentPage, consentService, readConsentMessage, SHOW_PREFERENCES } from '@/platform/consent'
import { openUrl } from '@/platform/openUrl'
import { WebView, type WebViewHandle } from '@/platform/webView'
import { getAnalytics4, type ConsentUpdate } from '@/services/analytics'
import { handleAirshipKetchConsent } from '@/services/push'

/** The station group's account at the consent service. */
const ORGANIZATION = 'brakmont'

const LONGEST_WAIT_MS = 15_000

function noteConsent(consent: ConsentUpdate) {
  void handleAirshipKetchConsent(consent)
  void getAnalytics4().setConsent(consent)
}

/** Links lead out of the form, which stays open. */
function openOutside(url: string) {
  openUrl(url).catch(() => {})
  return false
}

/** The consent service's own page: it asks whoever has not answered yet, and lets all others change their answer. */
export function ConsentForm() {
  const page = useRef<WebViewHandle>(null)
  /** Missed is one that the reader wanted, and that did not come. */
  const [form, setForm] = useState<'closed' | 'wanted' | 'missed' | 'shown'>('closed')
  const isOpen = form === 'wanted' || form === 'shown'
  const { attempt, status, retry, noteThere, noteFailure, noteRestart } = useEmbedLoading()
  const failure = useOwnSnackBar()
  const { top, bottom } = useSafeAreaInsets()

  // With another address, the page loads anew: not while the reader is busy in it.
  const latestAddress = useSyncExternalStore(consentService.onIdentified, consentService.pageAddress)
  const [baseUrl, setBaseUrl] = useState(latestAddress)
  if (!isOpen && baseUrl !== latestAddress) {
    setBaseUrl(latestAddress)
    noteRestart()
  }
  const source = useMemo(
    () => ({
      html: consentPage({ organizationCode: ORGANIZATION, propertyCode: selectKetchProperty() }),
      baseUrl,
    }),
    [baseUrl],
  )

  const ask = () => page.current?.runScript(SHOW_PREFERENCES)

  const open = useEffectEvent(() => {
    failure.hide()
    setForm('wanted')
    if (form === 'missed' || status === 'missing') retry()
    else if (status === 'there') ask()
  })
  useEffect(() => consentService.onFormWanted(() => open()), [])

  function tellFailure() {
    setForm('missed')
    failure.keep(showLoadingFailure(retryMoments.isConnected(), consentService.showPreferenceExperience))
  }
  const giveUp = useEffectEvent(tellFailure)
  useEffect(() => {
    if (form !== 'wanted') return
    const timer = setTimeout(() => giveUp(), LONGEST_WAIT_MS)
    return () => clearTimeout(timer)
  }, [form])

  const noteHidden = () => setForm((last) => (last === 'shown' ? 'closed' : last))

  function receive(data: string) {
    const { event, consent } = readConsentMessage(data) ?? {}
    switch (event) {
      case 'ready':
        noteThere()
        if (form === 'wanted') ask()
        break
      case 'failed':
        noteFailure()
        if (form === 'wanted') tellFailure()
        break
      case 'asks':
        failure.hide()
        setForm('shown')
        break
      case 'shown':
        // The reader may have gone on meanwhile.
        if (form === 'wanted') setForm('shown')
        break
      case 'hidden':
        noteHidden()
        break
      case 'consent':
        if (consent) noteConsent(consent)
    }
  }

  return (
    <AppLayer isOpen={isOpen} onBack={() => setForm('closed')}>
      <KeyboardAvoidingView behavior="padding" style={styles.full}>
        <View style={[styles.full, { paddingTop: top, paddingBottom: bottom }]}>
          <WebView
            key={attempt}
            ref={page}
            testID="consent-form"
            source={source}
            style={styles.page}
            shouldLoad={openOutside}
            onMessage={({ data }) => receive(data)}
            onRestart={() => {
              noteRestart()
              noteHidden()
            }}
          />
        </View>
      </KeyboardAvoidingView>
      {form === 'wanted' && <LateSpinner style={[StyleSheet.absoluteFill, styles.wait]} />}
    </AppLayer>
  )
}

const styles = StyleSheet.create({
  full: { flex: 1 },
  page: { backgroundColor: 'transparent' },
  wait: { backgroundColor: 'rgba(0, 0, 0, 0.3)' },
})
