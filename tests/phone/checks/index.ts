import type { Screen } from '../screen'
import { withoutContrast } from './contrast'
import { lostStyles } from './lostStyles'
import { withoutRoom } from './room'

/** What on the shown screen a reader cannot see or press, a line each. */
export const faultsOf = (screen: Screen) => [
  ...new Set([...lostStyles(screen), ...withoutRoom(screen), ...withoutContrast(screen)]),
]
