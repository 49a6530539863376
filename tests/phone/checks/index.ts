import type { Screen } from '../screen'
import { findLowContrast } from './contrast'
import { lostStyles } from './lostStyles'
import { findCoveredControls } from './coveredControls'

/** Lists everything on the visible screen that a reader can't see or press, one message per problem. */
export const faultsOf = (screen: Screen) => [
  ...new Set([...lostStyles(screen), ...findCoveredControls(screen), ...findLowContrast(screen)]),
]
