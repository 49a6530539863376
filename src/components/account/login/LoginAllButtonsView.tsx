import { View } from 'react-native'
import { LoginEmailButton } from './LoginEmailButton'
import type { SignInButtonProps } from './SignInButtonProps'

/** Buttons for all sign-in methods that the Android app supports. */
export const LoginAllButtonsView = (props: SignInButtonProps) => (
  <View className="items-center gap-4 px-[34px] pb-4 pt-5">
    <LoginEmailButton {...props} />
  </View>
)
