import { DeviceEventEmitter, NativeModules } from 'react-native'
import type { Consent, ConsentAccount, ConsentService } from './types'

export type { Consent } from './types'

type Ketch = {
  start(account: ConsentAccount): void
  showPreferenceExperience(): void
  updateParameters(parameters: { identities: object }): void
}

const native = () => NativeModules.Ketch as Ketch | undefined

export const consentService: ConsentService = {
  start(account, onConsent) {
    const subscription = DeviceEventEmitter.addListener('KetchConsentUpdated', (consent: Consent) =>
      onConsent(consent),
    )
    native()?.start(account)
    return () => subscription.remove()
  },
  showPreferenceExperience: () => native()?.showPreferenceExperience(),
  updateIdentities: (identities) => native()?.updateParameters({ identities }),
}
