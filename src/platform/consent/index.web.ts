import { showAlert } from '../alert'
import { secureStore } from '../secureStore'
import { simulator } from '../simulator'
import type { Consent, ConsentService } from './types'

export type { Consent, ConsentIdentities } from './types'

const KEY = 'consent'

const askReader = () =>
  new Promise<Consent>((resolve) => {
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

async function readAnswer(): Promise<Consent> {
  const stored = await secureStore.get(KEY)
  if (stored) return JSON.parse(stored) as Consent
  const consent = await askReader()
  await secureStore.set(KEY, JSON.stringify(consent))
  return consent
}

/** Asks once, in a dialog, and remembers the answer. */
export const consentService: ConsentService = {
  start(account, onConsent) {
    let isOn = true
    simulator.record('consent', { start: account })
    void readAnswer().then((consent) => {
      if (isOn) onConsent(consent)
    })
    return () => {
      isOn = false
    }
  },
  updateIdentities: (identities) => simulator.record('consent', { identities }),
}
