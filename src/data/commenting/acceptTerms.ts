import type { MetadataChange } from '../profile'

/** Account change that stores when the reader accepted the comment service's terms. Some accounts can't store it. */
export const acceptTerms =
  (moment: Date): MetadataChange =>
  ({ termsAndCondition }) =>
    termsAndCondition && { termsAndCondition: { ...termsAndCondition, openweb: moment.toISOString() } }
