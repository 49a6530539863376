import { IonIcon } from '@/components/kit/icons'
import { SignInButton } from './SignInButton'
import type { SignInButtonProps } from './SignInButtonProps'
import { useAppleSignIn } from './useAppleSignIn'

const TITLE = 'Continue with Apple'

/** Signs in with the device's Apple account. Android does not support this. */
export const LoginAppleButton = (props: SignInButtonProps & { width?: number; height?: number }) => (
  <SignInButton
    {...props}
    title={TITLE}
    signIn={useAppleSignIn(props, TITLE)}
    renderIcon={(color) => <IonIcon name="logo-apple" size={20} color={color} />}
  />
)
