import { useIdentity } from '@/platform/identity'
import { useOwnAccount } from './useOwnAccount'

/** E-mail address of the signed-in reader. Until the account has loaded, the address from the sign-in. */
export function useOwnEmail(): string | undefined {
  const { user } = useIdentity()
  return useOwnAccount()?.email || user?.email
}
