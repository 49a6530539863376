import { useCommentsCount } from '@/data/commenting'

export const ctaStrings = {
  withComments: 'JOIN THE CONVERSATION',
  noComments: 'BE THE FIRST TO COMMENT',
  inactive: 'READ THE COMMENTS',
} as const

/** Label of the button that opens the comments. Empty when the conversation is closed and has no comments. */
export function useCtaText(commentingActive: boolean, storyUuid?: string): string {
  const { numComments } = useCommentsCount(storyUuid)
  if (Number(numComments) > 0)
    return `${commentingActive ? ctaStrings.withComments : ctaStrings.inactive} (${numComments})`
  return commentingActive ? ctaStrings.noComments : ''
}
