import { NetworkImpl } from '@/data/network'
import type { UserAccount } from '@/data/profile'
import { SpotIMAPI } from '@/platform/comments'

/**
 * Signs the reader on to the comment service, unless `signal` tells that the reader has signed out meanwhile. After a
 * failure the next story tries again.
 */
export async function logInToOpenWeb(
  account: UserAccount,
  station: string,
  signal: AbortSignal,
): Promise<void> {
  try {
    const { code_a } = await SpotIMAPI.startSSO()
    const code_b = await new NetworkImpl().getOpenWebCodeB(account, station, code_a)
    if (!signal.aborted) await SpotIMAPI.completeSSO(code_b)
  } catch {
    // The service's view goes on asking for a sign-in.
  }
}
