import { MediaPlayer } from './MediaPlayer.web'
import type { CreatePlayer } from './types'

export { PlayerView } from './PlayerView.web'
export type * from './types'

export const createPlayer: CreatePlayer = ({ id = crypto.randomUUID() } = {}) => new MediaPlayer(id)
