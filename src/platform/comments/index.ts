import { NativeModules } from 'react-native'
import type { StartComments } from './types'

type SpotIMAPI = { init(spotId: string): Promise<void> }

export const startComments: StartComments = async (spotId) =>
  (NativeModules.SpotIMAPI as SpotIMAPI | undefined)?.init(spotId)
