import type { MetadataChange } from '../profile'

/** Notes when the reader has accepted the comment service's terms. Some accounts have no place for it. */
export const acceptTerms =
  (moment: Date): MetadataChange =>
  ({ termsAndCondition }) =>
    termsAndCondition && { termsAndCondition: { ...termsAndCondition, openweb: moment.toISOString() } }
