import { selectCommentingActiveDays, selectIdentityTenant } from '@/config'
import type { UserAccount } from '@/data/profile'

const DAY_MS = 86_400_000

/** Who writes signs in first: where nobody can, comments are there to be read. */
export const canWriteComments = () => selectIdentityTenant() !== undefined

/** Whether a story is young enough to take comments. */
export const determineCommentingActive = (publishedDateTime: string): boolean =>
  Date.now() - new Date(publishedDateTime).getTime() < selectCommentingActiveDays() * DAY_MS

export const hasScreenName = (account: UserAccount) => Boolean(account.user_metadata.nickname)
export const hasAcceptedTerms = (account: UserAccount) =>
  Boolean(account.user_metadata.termsAndCondition?.openweb)
