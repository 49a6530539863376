import { simulator } from '../simulator.web'
import type { Uid2 } from './types'

let token: string | null = null

export const UID2Client: Uid2 = {
  async generateIdentity(email) {
    token = email === '' ? null : 'demo-uid2-token'
    // Neither the address nor the service's keys belong in a readable list.
    simulator.record('uid2', token ? 'identity made' : 'identity dropped')
  },
  getAdvertisingToken: async () => token,
}
