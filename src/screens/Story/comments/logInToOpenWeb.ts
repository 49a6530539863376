import { NetworkImpl } from '@/data/network'
import type { UserAccount } from '@/data/profile'
import { withTimeout } from '@/lib/withTimeout'
import { SpotIMAPI } from '@/platform/comments'

/** Time limit for the sign-in, because the comment service's SDK has none. */
const SIGN_IN_TIMEOUT_MS = 20_000

async function signOn(account: UserAccount, station: string, signal?: AbortSignal) {
  const { code_a } = await SpotIMAPI.startSSO()
  const code_b = await new NetworkImpl().getOpenWebCodeB(account, station, code_a)
  if (!signal?.aborted) await SpotIMAPI.completeSSO(code_b)
}

/**
 * Signs the reader in to the comment service. If `signal` is aborted before the last step, for example because the
 * reader has signed out of the app, the sign-in is not completed.
 */
export const logInToOpenWeb = (account: UserAccount, station: string, signal?: AbortSignal): Promise<void> =>
  withTimeout(signOn(account, station, signal), SIGN_IN_TIMEOUT_MS)
