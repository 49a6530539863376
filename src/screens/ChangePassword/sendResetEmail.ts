import { selectAuth0Client, selectBaseSiteUrl, selectSiteSlug } from '@/config'
import { NetworkImpl } from '@/data/network'

/** Has the reader sent an e-mail that leads to a new password. */
export async function sendResetEmail(email: string | undefined): Promise<void> {
  if (!email) throw new Error('The account has no address yet')
  await new NetworkImpl().sendResetPasswordEmail(
    selectBaseSiteUrl(),
    selectAuth0Client(),
    email,
    selectSiteSlug(),
  )
}
