/*
 * Only records the call with the simulator; no sign-in takes place.
 */
import { simulator } from '../simulator.web'
import type { GoogleSignIn } from './types'

export const googleSignIn: GoogleSignIn = {
  signIn: () => simulator.record('googleSignIn', 'signIn'),
}
