/** A story's topics in the ad industry's taxonomy, as the content service tells them. */
export type IabTags = {
  /** `segtax` names the taxonomy's edition. */
  version?: { segtax?: number }
  tags?: { id: string }[]
}

/** The topics' ids as one text, for the ad server. */
export const combineIabTagValues = (iabTags?: IabTags): string =>
  (iabTags?.tags ?? []).map(({ id }) => id).join(',')
