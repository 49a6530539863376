import { useEffect } from 'react'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { selectAccountDeletedScreenTheme } from '@/data/theme'
import { clearUserDetails, selectUserDetails } from '@/data/user'
import { navigate, SCREENS } from '@/navigation'
import { AccountDeletedScreen } from './AccountDeletedScreen'

export function ConnectedAccountDeletedScreen() {
  const dispatch = useAppDispatch()
  // This screen is the last that knows the account.
  useEffect(() => () => void dispatch(clearUserDetails()), [dispatch])

  return (
    <AccountDeletedScreen
      theme={useAppSelector(selectAccountDeletedScreenTheme)}
      email={useAppSelector(selectUserDetails).email}
      close={() => navigate(SCREENS.MAIN)}
    />
  )
}
