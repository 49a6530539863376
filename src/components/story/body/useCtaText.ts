import { useCommentsCount } from '@/data/commenting'

export const ctaStrings = {
  withComments: 'JOIN THE CONVERSATION',
  noComments: 'BE THE FIRST TO COMMENT',
  inactive: 'READ THE COMMENTS',
} as const

/** What the reader can do with the story's comments; empty when that is nothing. */
export function useCtaText(commentingActive: boolean, storyUuid?: string): string {
  const { numComments } = useCommentsCount(storyUuid)
  if (Number(numComments) > 0)
    return `${commentingActive ? ctaStrings.withComments : ctaStrings.inactive} (${numComments})`
  return commentingActive ? ctaStrings.noComments : ''
}
