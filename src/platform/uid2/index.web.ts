import { simulator } from '../simulator.web'
import type { Uid2 } from './types'

let token: string | null = null

export const UID2Client: Uid2 = {
  async generateIdentity(email) {
    token = email === '' ? null : 'demo-uid2-token'
    // Don't record the e-mail address and the service's keys, because anyone can read the simulator's lists.
    simulator.record('uid2', token ? 'identity made' : 'identity dropped')
  },
  getAdvertisingToken: async () => token,
}
