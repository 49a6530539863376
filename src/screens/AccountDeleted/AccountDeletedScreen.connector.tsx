import { useEffect, useState } from 'react'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { selectAccountDeletedScreenTheme } from '@/data/theme'
import { clearUserDetails, selectUserDetails } from '@/data/user'
import { navigate, SCREENS } from '@/navigation'
import { AccountDeletedScreen } from './AccountDeletedScreen'

export function ConnectedAccountDeletedScreen() {
  const dispatch = useAppDispatch()
  const { email } = useAppSelector(selectUserDetails)
  // Keep the e-mail address of the deleted account. The effect below removes it from the store, which may soon hold
  // another reader's account.
  const [deletedEmail] = useState(email)
  useEffect(() => void dispatch(clearUserDetails()), [dispatch])

  return (
    <AccountDeletedScreen
      theme={useAppSelector(selectAccountDeletedScreenTheme)}
      email={deletedEmail}
      close={() => navigate(SCREENS.MAIN)}
    />
  )
}
