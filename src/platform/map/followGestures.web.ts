/*
 * Turns pointer, wheel and double-click events on an element into changes of a map area. The
 * handlers hold no area themselves: they pass a callback to `apply`, which supplies the area to
 * change. The press, move and lift handlers share one map of pressed pointers, and the returned
 * function removes all the listeners at once.
 */
import type { DrawnArea } from './DrawnArea.web'

type Point = { x: number; y: number }
type Change = (area: DrawnArea) => void

const middle = ([a, b = a]: Point[]) => ({ x: (a!.x + b!.x) / 2, y: (a!.y + b!.y) / 2 })
/**
 * A single finger gives 1 before and after a move, so the zoom factor is 1 / 1 and the map is only
 * dragged.
 */
const spread = ([a, b]: Point[]) => (b ? Math.hypot(a!.x - b.x, a!.y - b.y) : 1)

/** One finger drags the map, two fingers also zoom. The mouse wheel and a double click zoom, too. */
export function followGestures(element: HTMLElement, apply: (change: Change) => void): () => void {
  const fingers = new Map<number, Point>()
  const pointOf = ({ offsetX, offsetY }: MouseEvent): Point => ({ x: offsetX, y: offsetY })
  const listening = new AbortController()
  const on = <Name extends keyof HTMLElementEventMap>(
    name: Name,
    listener: (event: HTMLElementEventMap[Name]) => void,
  ) => element.addEventListener(name, listener, { signal: listening.signal })

  on('pointerdown', (event) => {
    // Keeps the moves and the lift coming to this element when the pointer leaves it. Otherwise a
    // lifted finger could stay in `fingers`.
    element.setPointerCapture(event.pointerId)
    fingers.set(event.pointerId, pointOf(event))
  })
  on('pointermove', (event) => {
    if (!fingers.has(event.pointerId)) return
    // Setting an existing key keeps its place in a `Map`, so `before` and `now` list the fingers
    // in the same order.
    const before = [...fingers.values()]
    fingers.set(event.pointerId, pointOf(event))
    const now = [...fingers.values()]
    const [from, to] = [middle(before), middle(now)]
    apply((area) => {
      area.move(to.x - from.x, to.y - from.y)
      area.zoom(spread(now) / spread(before), to.x, to.y)
    })
  })
  const lift = ({ pointerId }: PointerEvent) => void fingers.delete(pointerId)
  on('pointerup', lift)
  on('pointercancel', lift)

  const zoomAt = (event: MouseEvent, factor: number) => {
    event.preventDefault()
    const { x, y } = pointOf(event)
    apply((area) => area.zoom(factor, x, y))
  }
  // A `deltaY` of 400 gives a factor of about 0.37 and -400 gives about 2.72, so opposite turns
  // cancel out.
  on('wheel', (event) => zoomAt(event, Math.exp(-event.deltaY / 400)))
  on('dblclick', (event) => zoomAt(event, 2))
  return () => listening.abort()
}
