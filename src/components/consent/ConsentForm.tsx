import { useEffect, useEffectEvent, useMemo, useRef, useState, useSyncExternalStore } from 'react'
import { ActivityIndicator, KeyboardAvoidingView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AppLayer } from '@/components/kit/appLayer'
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
  const [form, setForm] = useState<'closed' | 'wanted' | 'shown'>('closed')
  const { attempt, status, retry, noteThere, noteFailure, noteRestart } = useEmbedLoading()
  const failure = useOwnSnackBar()
  const { top, bottom } = useSafeAreaInsets()

  // With another address, the page loads anew: not while the reader is busy in it.
  const latestAddress = useSyncExternalStore(consentService.onIdentified, consentService.pageAddress)
  const [baseUrl, setBaseUrl] = useState(latestAddress)
  if (form === 'closed' && baseUrl !== latestAddress) {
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
    if (status === 'there') ask()
    if (status === 'missing') retry()
  })
  useEffect(() => consentService.onFormWanted(() => open()), [])

  function tellFailure() {
    setForm('closed')
    failure.keep(showLoadingFailure(retryMoments.isConnected(), consentService.showPreferenceExperience))
  }
  /** Nobody waits for the form any longer: it goes with its page, and cannot come late. */
  const giveUp = useEffectEvent(() => {
    retry()
    tellFailure()
  })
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
      case 'shown':
        failure.hide()
        setForm('shown')
        break
      case 'hidden':
        noteHidden()
        break
      case 'consent':
        if (consent) noteConsent(consent)
    }
  }

  function goBack() {
    if (form === 'wanted') retry()
    setForm('closed')
  }

  return (
    <AppLayer isOpen={form !== 'closed'} onBack={goBack}>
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
      {form === 'wanted' && <ActivityIndicator size="large" style={StyleSheet.absoluteFill} />}
    </AppLayer>
  )
}

const styles = StyleSheet.create({
  full: { flex: 1 },
  page: { backgroundColor: 'transparent' },
})
