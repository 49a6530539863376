import { createEvent } from '@/lib/createEvent'

export * from './consentPage'

/** The ids by which the consent service knows the reader again; an empty one stands for nobody. */
type ConsentIdentities = { aaid?: string; ppid?: string; THM_EMAIL?: string }

/** The service keeps its answers in the storage of this origin, and no other page has it. */
const ORIGIN = 'http://localhost'

let identities: ConsentIdentities = {}
const identified = createEvent()
const formWanted = createEvent()

/** What the app's screens want of the consent service, whose page lies over them when it has something to show. */
export const consentService = {
  /** Lets the reader change the answer. */
  showPreferenceExperience: () => formWanted.tell(),
  onFormWanted: formWanted.listen,

  updateIdentities(changes: ConsentIdentities) {
    identities = { ...identities, ...changes }
    identified.tell()
  },
  onIdentified: identified.listen,
  /** The page's address, in which the service looks for the ids. */
  pageAddress: () => `${ORIGIN}/?${new URLSearchParams(Object.entries(identities).filter(([, id]) => id))}`,
}
