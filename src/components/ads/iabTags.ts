/*
 * Joins the ids of the IAB tags with commas, and gives an empty string when there are no tags.
 */
import type { IabTags } from '@/data/story'

export type { IabTags }

export const combineIabTagValues = (iabTags?: IabTags): string =>
  (iabTags?.tags ?? []).map(({ id }) => id).join(',')
