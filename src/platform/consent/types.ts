/** What the reader allows; a purpose is missing until it has been asked about. */
export type Consent = { purposes?: Record<string, boolean> | null }

export type ConsentAccount = { organizationCode: string; propertyCode: string }

/** The ids by which the consent service knows the reader again; an empty one stands for nobody. */
type ConsentIdentities = { aaid?: string; ppid?: string; THM_EMAIL?: string }

export type ConsentService = {
  /** Asks the reader when there is no answer yet, and tells each answer; the result stops that. */
  start(account: ConsentAccount, onConsent: (consent: Consent) => void): () => void
  /** Lets the reader change the answer. */
  showPreferenceExperience(): void
  updateIdentities(identities: ConsentIdentities): void
}
