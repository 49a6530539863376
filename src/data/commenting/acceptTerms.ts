import type { MetadataChange } from '../profile'

/**
 * Creates a change for `updateUserAccount`. It stores the time when the reader accepted the comment service's terms.
 * Accounts without `termsAndCondition` can't store the time.
 */
export const acceptTerms =
  (moment: Date): MetadataChange =>
  ({ termsAndCondition }) =>
    termsAndCondition && { termsAndCondition: { ...termsAndCondition, openweb: moment.toISOString() } }
