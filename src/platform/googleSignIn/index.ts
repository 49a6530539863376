/*
 * Starts the native module's sign-in, and does nothing without that module.
 */
import { NativeModules } from 'react-native'
import type { GoogleSignIn } from './types'

export const googleSignIn: GoogleSignIn = {
  signIn: () => (NativeModules.GoogleSignIn as GoogleSignIn | undefined)?.signIn(),
}
