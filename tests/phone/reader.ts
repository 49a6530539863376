import type { Events } from './events'
import type { Screen } from './screen'
import type { ScrollTo } from './scroll'
import { isField, isImage, isList, isSwitch, isText, nameOf, textOf, type View } from './view'

export type ViewQuery = string | RegExp
/** 'done', or the reason why the action was not possible. */
type Outcome = string

/** Finds and operates views as a reader would. */
export function createReader(screen: Screen, events: Events, scrollTo: ScrollTo) {
  const { boundsOf, childrenOf, isWithin, upwards } = screen

  const matches = (view: View, wanted: ViewQuery) =>
    [view.props.testID, view.props.accessibilityLabel, isText(view) ? textOf(view) : undefined].some(
      (name) => (wanted instanceof RegExp ? wanted.test(name ?? '') : name === wanted),
    )
  /** Finds the visible view with this test id, label or text. If several match, returns the frontmost one. */
  const find = (wanted: ViewQuery) => screen.all().findLast((view) => matches(view, wanted))

  /** Returns the view that would receive a touch at this point. */
  function viewAt(x: number, y: number): View | undefined {
    function seek(view: View): View | undefined {
      const { pointerEvents, overflow } = view.props
      const bounds = boundsOf(view)
      const isInside =
        x >= bounds.x && x < bounds.x + bounds.width && y >= bounds.y && y < bounds.y + bounds.height
      const cutsOff = overflow === 'hidden' || /Scroll|Pager|RNSScreen$/.test(view.name)
      if (pointerEvents === 'none' || (!isInside && cutsOff)) return undefined
      const within = pointerEvents === 'box-only' ? undefined : firstOf(childrenOf(view))
      return within ?? (isInside && pointerEvents !== 'box-none' ? view : undefined)
    }
    function firstOf(views: View[]) {
      for (const view of views.toReversed()) {
        const found = seek(view)
        if (found) return found
      }
      return undefined
    }
    return firstOf(screen.windows())
  }

  /** View that handles a touch: the touched view itself or one of its parents. */
  const buttonOf = (view: View) =>
    [...upwards(view)].find(({ props }) => props.onClick || props.onStartShouldSetResponder)

  /** Scrolls each list that contains the view, until the view is in the middle of the list. */
  function scrollToMiddle(view: View) {
    for (const list of [...upwards(view)].filter(isList)) {
      const [own, frame, from] = [boundsOf(view), boundsOf(list), screen.offsetOf(list)]
      const x = own.x + own.width / 2 - frame.x - frame.width / 2
      const y = own.y + own.height / 2 - frame.y - frame.height / 2
      scrollTo(list, from.x + x, from.y + y)
    }
  }

  /** Taps the middle of a view. Returns the reason if something prevents that. */
  function press(wanted: ViewQuery): Outcome {
    const view = find(wanted)
    if (!view) return 'not there'
    const { x, y, width, height } = boundsOf(view)
    const [pageX, pageY] = [x + width / 2, y + height / 2]
    const front = viewAt(pageX, pageY)
    if (!front || !(isWithin(front, view) || buttonOf(front)?.tag === buttonOf(view)?.tag)) {
      scrollToMiddle(view)
      return `covered by ${front ? nameOf(front) : 'nothing, but out of sight'}`
    }
    if (buttonOf(front)?.props.accessibilityState?.disabled) return 'disabled'
    // Android handles the touches of a switch itself, and only reports the new value.
    if (isSwitch(front)) {
      events.send(front, 'topChange', { value: !front.props.on })
      return 'done'
    }

    const touch = {
      identifier: 0,
      target: front.tag,
      pageX,
      pageY,
      locationX: 0,
      locationY: 0,
      timestamp: Date.now(),
    }
    events.touch(front, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] })
    events.touch(front, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] })
    return 'done'
  }

  function type(wanted: ViewQuery, text: string): Outcome {
    const field = screen.all().find((view) => isField(view) && matches(view, wanted))
    if (!field) return 'not there'
    events.send(field, 'topFocus')
    events.send(field, 'topChange', { text, eventCount: 1 })
    return 'done'
  }

  /** Scrolls a list down by this many points, as a swipe does. */
  function scroll(wanted: ViewQuery, points: number): Outcome {
    const list = find(wanted)
    if (!list) return 'not there'
    const { x, y } = screen.offsetOf(list)
    events.send(list, 'topScrollBeginDrag', scrollTo(list, x, y))
    const event = scrollTo(list, x, y + points)
    for (const type of ['topScrollEndDrag', 'topMomentumScrollEnd']) events.send(list, type, event)
    return 'done'
  }

  /** Sends a message from a web page to the app. */
  function postMessage(wanted: ViewQuery, message: object): Outcome {
    const page = find(wanted)
    if (!page) return 'not there'
    events.send(page, 'topMessage', { data: JSON.stringify(message), url: '' })
    return 'done'
  }

  /** User-Agents that Android sends with the requests for the visible images. */
  const userAgents = () => [
    ...new Set(
      screen
        .all()
        .filter(isImage)
        .flatMap(({ props }) => props.source?.map(({ headers }) => headers?.['User-Agent'])),
    ),
  ]

  return { find, press, type, scroll, postMessage, userAgents }
}
