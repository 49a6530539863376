import { simulator } from '../simulator'
import type { GoogleSignIn } from './types'

export const googleSignIn: GoogleSignIn = {
  signIn: () => simulator.record('googleSignIn', 'signIn'),
}
