/*
 * Supplies the welcome screen with its theme, logo and actions, and moves the reader on to `MAIN`.
 * Skipping goes there directly, while signing in gets there through the effect that watches the
 * login state.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useSignInOrCreate } from '@/components/account'
import { selectAppleLoginFlag, selectStationLogoImageUrl } from '@/config'
import { useAppSelector } from '@/data/hooks'
import { ActionSource } from '@/data/loginAnalytics'
import { selectAuthenticationStartScreenTheme } from '@/data/theme'
import { useIsLoggedIn } from '@/data/user'
import { navigate, SCREENS } from '@/navigation'
import { AuthenticationStartScreen } from './AuthenticationStartScreen'

/** The root router closes all other screens when it opens `MAIN`, so Back does not return here. */
const showMain = () => navigate(SCREENS.MAIN)

export function ConnectedAuthenticationStartScreen() {
  const isLoggedIn = useIsLoggedIn()
  const isFocused = useIsFocused()

  // Also passes over this screen for a reader who is already logged in. After a login while
  // another screen has the focus, it waits until this one is focused again, so that it doesn't
  // close the screen in front.
  useEffect(() => {
    if (isLoggedIn && isFocused) showMain()
  }, [isLoggedIn, isFocused])

  return (
    <AuthenticationStartScreen
      theme={useAppSelector(selectAuthenticationStartScreenTheme)}
      stationGraphic={useAppSelector(selectStationLogoImageUrl)}
      signIn={useSignInOrCreate(ActionSource.authenticationStartScreen, useAppSelector(selectAppleLoginFlag))}
      skip={showMain}
    />
  )
}
