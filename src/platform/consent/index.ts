import { createEvent } from '@/lib/createEvent'

export * from './consentPage'

/** Ids by which the consent service recognises the reader. An empty string removes an id. */
type ConsentIdentities = { aaid?: string; ppid?: string; THM_EMAIL?: string }

/**
 * Origin of the consent page, which no other page uses. The consent service stores the reader's answers under this
 * origin, so changing the origin would lose them.
 */
const ORIGIN = 'http://localhost'

let identities: ConsentIdentities = {}
const identified = createEvent()
const formRequested = createEvent()

/** Connects the app's screens with the consent page, which covers the screens while it shows a form or a banner. */
export const consentService = {
  /** Opens the consent form, so that the reader can change earlier answers. */
  showPreferenceExperience: () => formRequested.emit(),
  onFormRequested: formRequested.listen,

  updateIdentities(changes: ConsentIdentities) {
    identities = { ...identities, ...changes }
    identified.emit()
  },
  onIdentitiesChange: identified.listen,
  /** URL of the consent page. The consent service reads the reader's ids from the query. */
  getPageUrl: () => `${ORIGIN}/?${new URLSearchParams(Object.entries(identities).filter(([, id]) => id))}`,
}
