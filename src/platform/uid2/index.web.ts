import { simulator } from '../simulator.web'
import type { Uid2 } from './types'

let token: string | null = null

export const UID2Client: Uid2 = {
  async generateIdentity(email) {
    token = email === '' ? null : 'demo-uid2-token'
    // The e-mail address and the service's keys must not appear in a list that anyone can read.
    simulator.record('uid2', token ? 'identity made' : 'identity dropped')
  },
  getAdvertisingToken: async () => token,
}
