import { simulator } from '../simulator.web'
import type { AppStateName, AppStateSource } from './types'

export type { AppStateName }

const listeners = new Set<(state: AppStateName) => void>()
const ofPage = (): AppStateName => (document.visibilityState === 'hidden' ? 'background' : 'active')

let state = ofPage()

function change(next: AppStateName) {
  if (next === state) return
  state = next
  listeners.forEach((listener) => listener(next))
}

document.addEventListener('visibilitychange', () => change(ofPage()))
simulator.on('appState', (next) => change(next as AppStateName))

/**
 * Whether the reader has the app in front: the page's visibility, and what a test sends:
 * `window.platform.send('appState', 'background')`.
 */
export const appState: AppStateSource = {
  current: () => state,
  onChange(listener) {
    listeners.add(listener)
    return () => {
      listeners.delete(listener)
    }
  },
}
