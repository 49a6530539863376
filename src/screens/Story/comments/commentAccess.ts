import { selectCommentingActiveDays, selectIdentityTenant } from '@/config'
import type { UserAccount } from '@/data/profile'

const DAY_MS = 86_400_000

/** Writing a comment requires a sign-in. At a station without an identity provider, comments are read-only. */
export const canWriteComments = () => selectIdentityTenant() !== undefined

/** Whether a story is recent enough to accept new comments. */
export const determineCommentingActive = (publishedDateTime: string): boolean =>
  Date.now() - new Date(publishedDateTime).getTime() < selectCommentingActiveDays() * DAY_MS

export const hasScreenName = (account: UserAccount) => Boolean(account.user_metadata.nickname)
export const hasAcceptedTerms = (account: UserAccount) =>
  Boolean(account.user_metadata.termsAndCondition?.openweb)
