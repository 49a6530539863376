/*
 * Gives React the methods with which it builds, shows and measures views. React creates, clones
 * and fills views, then hands over the finished roots, which go to `screen` for layout. Events
 * that follow a render or a command go through `schedule` instead of being sent within React's
 * call. An update makes a new object with the same tag, and that tag is how `screen` finds the
 * latest version of a view.
 */
import type { Engine } from './engine'
import { PRIORITY, type Events } from './events'
import type { Screen } from './screen'
import type { ScrollTo } from './scroll'
import { isList, isPager, isImage, textOf, type Props, type View } from './view'

type Rectangle = [x: number, y: number, width: number, height: number]

/** Value of `Node.DOCUMENT_POSITION_CONTAINED_BY` in the DOM. */
const CONTAINED_BY = 16

/** Merges changed props into the current ones. Null removes a prop. */
const merge = (props: Props, changes: Props): Props =>
  Object.fromEntries(Object.entries({ ...props, ...changes }).filter(([, value]) => value !== null))

/** Simulates the native side of React Native's renderer: creates views, shows them and measures their positions. */
export function createUiManager(engine: Engine, screen: Screen, events: Events, scrollTo: ScrollTo) {
  const { schedule } = engine

  const rectangleOf = (view: View): Rectangle => {
    const { x, y, width, height } = screen.boundsOf(view)
    return [x, y, width, height]
  }
  const places = {
    measure(view: View, callback: (...numbers: number[]) => void) {
      // These are relative to the parent, while `pageX` and `pageY` add up all ancestors,
      // including scroll offsets and transforms.
      const { x, y, width, height } = screen.placeOf(view)
      const [pageX, pageY] = rectangleOf(view)
      callback(x, y, width, height, pageX, pageY)
    },
    measureInWindow: (view: View, callback: (...rectangle: Rectangle) => void) =>
      callback(...rectangleOf(view)),
    measureLayout(view: View, outer: View, _: unknown, callback: (...rectangle: Rectangle) => void) {
      // Both rectangles are in screen coordinates, so their difference is the position inside
      // `outer`: a view at (20, 340) in an outer view at (0, 300) gives (20, 40).
      const [x, y, width, height] = rectangleOf(view)
      const [outerX, outerY] = rectangleOf(outer)
      callback(x - outerX, y - outerY, width, height)
    },
    getBoundingClientRect: rectangleOf,
    // Changes the props object in place, without a new layout. Unlike in `merge`, null stays as a
    // value.
    setNativeProps: (view: View, changes: Props) =>
      void Object.assign(screen.latestVersion(view).props, changes),
  }

  function show(_: number, roots: View[]) {
    // Updating first lets the scheduled events report the new positions. A later render may remove
    // a view before the callback runs, hence the check with `isMounted`.
    const moved = screen.update(roots)
    schedule(() => {
      for (const view of moved.filter(screen.isMounted)) {
        const { x, y, width, height } = screen.placeOf(view)
        if (screen.latestVersion(view).props.onLayout)
          events.send(view, 'topLayout', { layout: { x, y, width, height } })
        // The app loads only a few images at a time. The next ones wait for this event.
        if (isImage(view)) events.send(view, 'topLoad', { source: { width: 640, height: 360 } })
      }
    })
  }

  function turnTo(pager: View, position: number) {
    screen.setPage(pager, position)
    events.send(pager, 'topPageSelected', { position })
  }
  function dispatchCommand(view: View, command: string, given: number[]) {
    schedule(() => {
      if (command === 'focus') events.send(view, 'topFocus')
      if (command === 'blur') events.send(view, 'topBlur')
      if (isPager(view) && command.startsWith('setPage')) turnTo(view, given[0]!)
      if (isList(view) && command === 'scrollTo') scrollTo(view, given[0]!, given[1]!)
      // `scrollTo` limits the offset to the content: with 2000 points of content in a list 600
      // high, Infinity becomes 1400.
      if (isList(view) && command === 'scrollToEnd') scrollTo(view, 0, Infinity)
    })
  }

  const manager = {
    ...places,
    // `merge` copies the props, so `setNativeProps` cannot change the object that React passed in.
    createNode: (tag: number, name: string, _: number, props: Props, handle: unknown): View => ({
      tag,
      name,
      props: merge({}, props),
      handle,
      children: [],
    }),
    // The clone shares its `children` array with the old view, so appending to it would change
    // both. The next two methods avoid this with an empty array.
    cloneNodeWithNewProps: (view: View, changes: Props): View => ({
      ...view,
      props: merge(view.props, changes),
    }),
    cloneNodeWithNewChildren: (view: View): View => ({ ...view, children: [] }),
    cloneNodeWithNewChildrenAndProps: (view: View, changes: Props): View => ({
      ...view,
      props: merge(view.props, changes),
      children: [],
    }),
    createChildSet: (): View[] => [],
    appendChild(view: View, child: View) {
      view.children.push(child)
      return view
    },
    appendChildToSet: (views: View[], child: View) => void views.push(child),
    completeRoot: show,
    registerEventHandler: events.registerHandler,
    dispatchCommand,
    setIsJSResponder() {},
    sendAccessibilityEvent() {},
    unstable_DefaultEventPriority: PRIORITY.other,
    unstable_DiscreteEventPriority: PRIORITY.touch,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: events.priority,
  }

  /** DOM methods of the views. Newer parts of React Native call these methods. */
  const elements = {
    ...places,
    getTextContent: textOf,
    isConnected: screen.isMounted,
    // `upwards` yields the view itself first, so index 1 is its parent. A root has no parent and
    // gives undefined.
    getParentNode: (view: View) => [...screen.upwards(view)][1]?.handle,
    compareDocumentPosition: (view: View, other: View) =>
      screen.isMounted(other) && screen.isWithin(other, view) ? CONTAINED_BY : 0,
    linkRootNode: () => null,
    getScrollPosition: (list: View) => [screen.offsetOf(list).x, screen.offsetOf(list).y],
    getScrollSize: (list: View) => [screen.contentOf(list).width, screen.contentOf(list).height],
  }
  return { manager, elements }
}
