/*
 * Simulates Sign in with Apple in the browser with an alert, whose buttons settle the returned
 * promise.
 */
import { showAlert } from '../alert'
import type { AppleCredential, RequestAppleSignIn } from './types'

export type { AppleCredential } from './types'

const reader = {
  user: '000417.sol',
  email: 'sol.reyes@apple.example',
  fullName: { givenName: 'Sol', familyName: 'Reyes' },
}
/**
 * Only Continue ends the first time; cancelling does not. A reload starts over.
 */
let isFirstTime = true

/** Replaces the native dialog. The demo uses the reader's e-mail address as the authorization code. */
export const requestAppleSignIn: RequestAppleSignIn = () =>
  new Promise<AppleCredential>((resolve, reject) =>
    showAlert('Sign in with Apple', `Continue as ${reader.email}?`, [
      {
        text: 'Cancel',
        style: 'cancel',
        // Closing the dialog with Escape also runs this, because `countOpen` uses the cancel
        // button's handler for a dismissal. Without it, the promise would stay pending.
        onPress: () =>
          reject(Object.assign(new Error('The user canceled'), { code: 'ERR_REQUEST_CANCELED' })),
      },
      {
        text: 'Continue',
        onPress: () => {
          resolve({ ...(isFirstTime ? reader : { user: reader.user }), authorizationCode: reader.email })
          isFirstTime = false
        },
      },
    ]),
  )
