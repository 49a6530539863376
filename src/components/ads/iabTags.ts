import type { IabTags } from '@/data/story'

export type { IabTags }

/** The topics' ids as one text, for the ad server. */
export const combineIabTagValues = (iabTags?: IabTags): string =>
  (iabTags?.tags ?? []).map(({ id }) => id).join(',')
