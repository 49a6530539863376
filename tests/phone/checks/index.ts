import type { Screen } from '../screen'
import { withoutContrast } from './contrast'
import { lostStyles } from './lostStyles'
import { withoutRoom } from './room'

/** Lists everything on the visible screen that a reader can't see or press, one message per problem. */
export const faultsOf = (screen: Screen) => [
  ...new Set([...lostStyles(screen), ...withoutRoom(screen), ...withoutContrast(screen)]),
]
