import { useIdentity } from '@/platform/identity'
import { useOwnAccount } from './useOwnAccount'

/** The signed-in reader's address; before the account has come, that of the sign-in. */
export function useOwnEmail(): string | undefined {
  const { user } = useIdentity()
  return useOwnAccount()?.email || user?.email
}
