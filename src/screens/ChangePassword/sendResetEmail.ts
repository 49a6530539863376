import { selectAuth0Client, selectBaseSiteUrl, selectSiteSlug } from '@/config'
import { NetworkImpl } from '@/data/network'

/** Sends the reader an e-mail with a link for choosing a new password. */
export async function sendResetEmail(email: string | undefined): Promise<void> {
  if (!email) throw new Error('The account has no address yet')
  await new NetworkImpl().sendResetPasswordEmail(
    selectBaseSiteUrl(),
    selectAuth0Client(),
    email,
    selectSiteSlug(),
  )
}
