import { NetworkImpl } from '@/data/network'
import type { UserAccount } from '@/data/profile'
import { inTime } from '@/lib/inTime'
import { SpotIMAPI } from '@/platform/comments'

/** The comment service's own client sets no limit. */
const LONGEST_SIGN_ON_MS = 20_000

async function signOn(account: UserAccount, station: string, signal?: AbortSignal) {
  const { code_a } = await SpotIMAPI.startSSO()
  const code_b = await new NetworkImpl().getOpenWebCodeB(account, station, code_a)
  if (!signal?.aborted) await SpotIMAPI.completeSSO(code_b)
}

/** Signs the reader on to the comment service, unless `signal` tells that the reader has signed out meanwhile. */
export const logInToOpenWeb = (account: UserAccount, station: string, signal?: AbortSignal): Promise<void> =>
  inTime(signOn(account, station, signal), LONGEST_SIGN_ON_MS)
