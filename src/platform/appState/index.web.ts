import { createEvent } from '@/lib/createEvent'
import { simulator } from '../simulator.web'
import type { AppStateName, AppStateSource } from './types'

export type { AppStateName }

const changed = createEvent<AppStateName>()
const ofPage = (): AppStateName => (document.visibilityState === 'hidden' ? 'background' : 'active')

let state = ofPage()

function change(next: AppStateName) {
  if (next === state) return
  state = next
  changed.tell(next)
}

document.addEventListener('visibilitychange', () => change(ofPage()))
simulator.on('appState', (next) => change(next as AppStateName))

/**
 * Whether the reader has the app in front: the page's visibility, and what a test sends:
 * `window.platform.send('appState', 'background')`.
 */
export const appState: AppStateSource = {
  current: () => state,
  onChange: changed.listen,
}
