import { useEffect, useEffectEvent, useState } from 'react'
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AppLayer } from '@/components/kit/appLayer'
import { LateSpinner } from '@/components/kit/LateSpinner'
import { useHoldPromptsBack } from '@/components/kit/prompts'
import { showLoadingFailure, useOwnSnackBar } from '@/components/kit/snackBar'
import { useTimeLimit } from '@/components/kit/useTimeLimit'
import { selectKetchProperty } from '@/config'
import { retryMoments } from '@/data/connection/retryMoments'
import { useRetryMoments } from '@/data/connection/useRetryMoments'
import { useScreenChange } from '@/navigation'
import { consentPage, consentService, readConsentMessage } from '@/platform/consent'
import { openUrl } from '@/platform/openUrl'
import { WebView } from '@/platform/webView'
import { getAnalytics4, type ConsentUpdate } from '@/services/analytics'
import { handleAirshipKetchConsent } from '@/services/push'

/** The station group's account at the consent service. */
const ORGANIZATION = 'brakmont'

const LONGEST_WAIT_MS = 15_000

/** One that is closed still passes the answer on. */
type Status = 'coming' | 'shown' | 'closed' | 'gone' | 'missing'

/** Unless the reader wants the form, the service decides whether it has a question. */
const newPage = (load: number, isWanted: boolean) => ({
  load,
  isWanted,
  address: consentService.pageAddress(),
  status: 'coming' as Status,
})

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
  const [{ load, isWanted, address, status }, setPage] = useState(() => newPage(0, false))
  /** What an earlier page still tells says nothing of the one that has taken its place. */
  const setStatus = (next: Status) =>
    setPage((page) => (page.load === load ? { ...page, status: next } : page))
  const isAwaited = isWanted && status === 'coming'
  const isOpen = isAwaited || status === 'shown'
  const failure = useOwnSnackBar()
  const { top, bottom } = useSafeAreaInsets()
  // Else the system's question about notifications would come over the form, or a hint under it.
  useHoldPromptsBack(status === 'coming')
  // A question of the service stays until it has its answer.
  useScreenChange(isOpen && isWanted, () => setStatus('gone'))

  const openForm = useEffectEvent(() => {
    failure.hide()
    setPage(newPage(load + 1, true))
  })
  useEffect(() => consentService.onFormWanted(() => openForm()), [])

  const ask = () => {
    if (!isOpen) setPage(newPage(load + 1, false))
  }
  const askAnew = useEffectEvent(ask)
  useEffect(() => consentService.onIdentified(() => askAnew()), [])
  useRetryMoments(status === 'missing', ask)

  function giveUp() {
    setStatus('missing')
    if (isWanted)
      failure.keep(showLoadingFailure(retryMoments.isConnected(), consentService.showPreferenceExperience))
  }
  useTimeLimit(status === 'coming', LONGEST_WAIT_MS, giveUp, load)

  function receive(data: string) {
    const { event, consent } = readConsentMessage(data) ?? {}
    switch (event) {
      case 'consent':
        if (consent) noteConsent(consent)
        break
      case 'shown':
        failure.hide()
        setStatus('shown')
        break
      case 'hidden':
        setStatus('closed')
        break
      case 'settled':
        // The form that the reader wants still comes.
        if (!isWanted) setStatus('gone')
        break
      case 'left':
        setStatus('gone')
        break
      case 'failed':
        giveUp()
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
              baseUrl: address,
            }}
            style={styles.page}
            shouldLoad={openOutside}
            onMessage={({ data }) => receive(data)}
            onRestart={() => setStatus(isOpen ? 'coming' : 'missing')}
          />
        </View>
      </KeyboardAvoidingView>
      {isAwaited && <LateSpinner style={[StyleSheet.absoluteFill, styles.wait]} />}
    </AppLayer>
  )
}

const styles = StyleSheet.create({
  full: { flex: 1 },
  page: { backgroundColor: 'transparent' },
  wait: { backgroundColor: 'rgba(0, 0, 0, 0.3)' },
})
