/*
 * Stands in for the consent service in the browser. `start` reads the stored answer, or asks in an
 * alert and stores the reply, and then passes it to the current listener. Changing the answer
 * takes the same path but always asks.
 */
import { showAlert } from '../alert'
import { secureStore } from '../secureStore'
import { simulator } from '../simulator.web'
import type { Consent, ConsentService } from './types'

export type { Consent } from './types'

const KEY = 'consent'

const askReader = () =>
  new Promise<Consent>((resolve) => {
    // Returns the handler for a button. "Reject all" gives `analytics` and `targeted_advertising`
    // as false, while `essential_services` stays true.
    const answer = (allowed: boolean) => () =>
      resolve({
        purposes: { essential_services: true, analytics: allowed, targeted_advertising: allowed },
      })
    showAlert(
      'Your privacy choices',
      'May this app measure how it is used, and choose its ads to suit you?',
      [
        { text: 'Reject all', onPress: answer(false) },
        { text: 'Accept all', onPress: answer(true) },
      ],
    )
  })

async function askAnew(): Promise<Consent> {
  // The answer is stored before anyone is told, so a listener never gets an answer that failed to
  // be saved.
  const consent = await askReader()
  await secureStore.set(KEY, JSON.stringify(consent))
  return consent
}

async function readAnswer(): Promise<Consent> {
  const stored = await secureStore.get(KEY)
  return stored ? (JSON.parse(stored) as Consent) : askAnew()
}

/**
 * The single listener: a later `start` replaces it, and stopping puts back a function that does
 * nothing.
 */
let tell = (_consent: Consent) => {}

/** Asks once, in a dialog, and remembers the answer until the reader wants to change it. */
export const consentService: ConsentService = {
  start(account, onConsent) {
    simulator.record('consent', { start: account })
    tell = onConsent
    // Looks up `tell` when the answer arrives, so an answer given after the stop is stored but not
    // passed on.
    void readAnswer().then((consent) => tell(consent))
    return () => {
      tell = () => {}
    }
  },
  showPreferenceExperience: () => void askAnew().then((consent) => tell(consent)),
  updateIdentities: (identities) => simulator.record('consent', { identities }),
}
