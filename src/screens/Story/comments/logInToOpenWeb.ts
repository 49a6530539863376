import { NetworkImpl } from '@/data/network'
import type { UserAccount } from '@/data/profile'
import { SpotIMAPI } from '@/platform/comments'

/** Signs the reader on to the comment service. After a failure the next story tries again. */
export async function logInToOpenWeb(account: UserAccount, station: string): Promise<void> {
  try {
    const { code_a } = await SpotIMAPI.startSSO()
    await SpotIMAPI.completeSSO(await new NetworkImpl().getOpenWebCodeB(account, station, code_a))
  } catch {
    // The service's view goes on asking for a sign-in.
  }
}
