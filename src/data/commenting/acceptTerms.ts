import type { MetadataChange } from '../profile'

/**
 * Creates an account change that stores when the reader accepted the comment service's terms. Accounts without
 * `termsAndCondition` can't store this.
 */
export const acceptTerms =
  (moment: Date): MetadataChange =>
  ({ termsAndCondition }) =>
    termsAndCondition && { termsAndCondition: { ...termsAndCondition, openweb: moment.toISOString() } }
