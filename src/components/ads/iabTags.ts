import type { IabTags } from '@/data/story'

export type { IabTags }

/** Joins the ids of the topics with commas, for the ad server. */
export const combineIabTagValues = (iabTags?: IabTags): string =>
  (iabTags?.tags ?? []).map(({ id }) => id).join(',')
