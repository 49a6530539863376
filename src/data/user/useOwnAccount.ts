import { useIdentity } from '@/platform/identity'
import { useAppSelector } from '../hooks'
import type { UserAccount } from '../profile/types'
import { selectUserDetails } from './userRegistrationSlice'

/** The account in the store, if it belongs to the reader who is signed in now. */
export function useOwnAccount(): UserAccount | undefined {
  const { user } = useIdentity()
  const account = useAppSelector(selectUserDetails)
  return account.user_id && account.user_id === user?.sub ? (account as UserAccount) : undefined
}
