import type { Events } from './events'
import type { Screen } from './screen'
import type { View } from './view'

export type ScrollTo = ReturnType<typeof createScrolling>

/** The returned function scrolls a list within the limits of its content. It returns the data of the scroll event. */
export function createScrolling(screen: Screen, events: Events) {
  return function scrollTo(list: View, x: number, y: number) {
    const { width, height } = screen.placeOf(list)
    const content = screen.contentOf(list)
    const within = (value: number, most: number) => Math.max(0, Math.min(value, most))
    const contentOffset = { x: within(x, content.width - width), y: within(y, content.height - height) }
    screen.scrollTo(list, contentOffset)
    const event = {
      contentOffset,
      contentSize: { width: content.width, height: content.height },
      layoutMeasurement: { width, height },
      contentInset: { top: 0, left: 0, right: 0, bottom: 0 },
      velocity: { x: 0, y: 0 },
      zoomScale: 1,
    }
    events.send(list, 'topScroll', event)
    return event
  }
}
