import type { Engine } from './engine'
import type { Screen } from './screen'
import type { View } from './view'

type Handler = (handle: unknown, type: string, payload: object) => void

/** React's event priorities: updates after a touch render before all others. */
export const PRIORITY = { touch: 2, other: 32 }

export type Events = ReturnType<typeof createEvents>

/** Sends events of native views to React Native. */
export function createEvents({ run }: Engine, screen: Screen) {
  let handle: Handler
  let priority = PRIORITY.other

  function send(view: View, type: string, payload: object = {}) {
    const { tag, handle: component } = screen.latestVersion(view)
    run(() => handle(component, type, { target: tag, ...payload }))
  }
  return {
    registerHandler: (handler: Handler) => void (handle = handler),
    priority: () => priority,
    send,
    touch(view: View, type: 'topTouchStart' | 'topTouchEnd', payload: object) {
      priority = PRIORITY.touch
      send(view, type, payload)
      priority = PRIORITY.other
    },
  }
}
