/*
 * Shows the e-mail and Apple sign-in buttons with the same station and color mode. They share the
 * station identity provider with a snack bar wrapper.
 */
import { View } from 'react-native'
import { StationIdentityProvider } from '@/app/StationIdentityProvider'
import { LoginAppleButton } from '@/components/account/login/LoginAppleButton'
import { LoginEmailButton } from '@/components/account/login/LoginEmailButton'
import { ConnectedSnackBarWrapper } from '@/components/kit/snackBar'
import { useDarkmode } from '@/data/theme'
import type { Example } from '../Example'

function Buttons() {
  // The dark mode hook runs while this object is built, so both buttons get the same value in a
  // render.
  const props = { isDarkMode: useDarkmode(), stationId: 'KPAL' }
  return (
    <StationIdentityProvider>
      <View className="h-72 items-center gap-4 p-4">
        <LoginEmailButton {...props} />
        <LoginAppleButton {...props} />
        <ConnectedSnackBarWrapper />
      </View>
    </StationIdentityProvider>
  )
}

export const examples: Example[] = [{ name: 'sign-in buttons', render: () => <Buttons /> }]
