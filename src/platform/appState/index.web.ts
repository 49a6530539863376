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
  changed.emit(next)
}

document.addEventListener('visibilitychange', () => change(ofPage()))
simulator.on('appState', (next) => change(next as AppStateName))

/**
 * Reports whether the app is in the foreground. In a browser, this is whether the web page is visible, or what a test
 * has sent with `window.platform.send('appState', 'background')`.
 */
export const appState: AppStateSource = {
  current: () => state,
  onChange: changed.listen,
}
