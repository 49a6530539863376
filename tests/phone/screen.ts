import { isPager, isText, isWindow, nameOf, type Box, type View } from './view'

type Point = { x: number; y: number }
type LayOut = (roots: View[]) => Map<View, Box>

const NOWHERE: Box = { x: 0, y: 0, width: 0, height: 0 }
const isShown = ({ props }: View) =>
  props.display !== 'none' && props.opacity !== 0 && props.activityState !== 0

/** Distance by which the `transform` style moves a view. */
function shiftOf({ props }: View, { width, height }: Box): Point {
  const pointsOf = (value: number | string = 0, whole: number) =>
    typeof value === 'string' ? (parseFloat(value) / 100) * whole : value
  const shift = { x: 0, y: 0 }
  for (const { translateX, translateY } of props.transform ?? []) {
    shift.x += pointsOf(translateX, width)
    shift.y += pointsOf(translateY, height)
  }
  return shift
}

export type Screen = ReturnType<typeof createScreen>

/** Stores the currently rendered views and calculates their positions on the screen. */
export function createScreen(layOut: LayOut) {
  let roots: View[] = []
  let views = new Map<number, View>()
  let places = new Map<number, Box>()
  const parents = new Map<number, View>()
  /** Scroll offsets of the lists and current pages of the pagers, by the tag of the view. */
  const offsets = new Map<number, Point>()
  const pages = new Map<number, number>()

  /** Returns the latest version of a view. React Native may still hold an older one. */
  const latestVersion = (view: View) => views.get(view.tag) ?? view
  const placeOf = (view: View) => places.get(view.tag) ?? NOWHERE
  const offsetOf = (view: View): Point => offsets.get(view.tag) ?? { x: 0, y: 0 }
  const isMounted = (view: View) => views.has(view.tag)

  /** Replaces the view tree after a render. Returns the views that are new or have moved. */
  function update(drawn: View[]): View[] {
    const before = places
    roots = drawn
    views = new Map()
    places = new Map()
    for (const [view, place] of layOut(drawn)) {
      views.set(view.tag, view)
      places.set(view.tag, place)
      for (const child of view.children) parents.set(child.tag, view)
    }
    const hasMoved = (view: View) => JSON.stringify(before.get(view.tag)) !== JSON.stringify(placeOf(view))
    return [...views.values()].filter(hasMoved)
  }

  /** Yields a view and then its ancestors, from the inside out. */
  function* upwards(view: View) {
    for (let at: View | undefined = latestVersion(view); at; at = parents.get(at.tag)) yield latestVersion(at)
  }
  const isWithin = (view: View, outer: View) => [...upwards(view)].some(({ tag }) => tag === outer.tag)

  function boundsOf(view: View): Box {
    const { width, height } = placeOf(view)
    const bounds = { x: 0, y: 0, width, height }
    for (const at of upwards(view)) {
      const [place, shift] = [placeOf(at), shiftOf(at, placeOf(at))]
      bounds.x += place.x + shift.x
      bounds.y += place.y + shift.y
      if (isWindow(at)) break
      const parent = parents.get(at.tag)
      if (!parent) break
      bounds.x -= offsetOf(parent).x
      bounds.y -= offsetOf(parent).y
    }
    return bounds
  }

  /** Visible children of a view, in paint order. */
  function childrenOf(view: View): View[] {
    if (isText(view)) return []
    let children = view.children
    if (isPager(view)) children = children.slice(pages.get(view.tag) ?? 0).slice(0, 1)
    if (view.name === 'RNSScreenStack') {
      // A screen hides all screens below it, unless it is transparent or a sheet.
      const isCovering = ({ props }: View) => !/transparent|formSheet/i.test(String(props.stackPresentation))
      children = children.slice(Math.max(0, children.findLastIndex(isCovering)))
    }
    return children
      .filter((child) => isShown(child) && !isWindow(child))
      .sort((one, other) => (one.props.zIndex ?? 0) - (other.props.zIndex ?? 0))
  }
  const windows = () => [...roots, ...[...views.values()].filter(isWindow)]
  const withAllWithin = (view: View): View[] => [view, ...childrenOf(view).flatMap(withAllWithin)]

  /** Lists the visible views with their positions, for debugging. */
  function print(view: View, depth = 0): string {
    const place = Object.values(boundsOf(view)).map(Math.round)
    const line = `${'  '.repeat(depth)}${view.name} ${place} ${nameOf(view)}\n`
    return (
      line +
      childrenOf(view)
        .map((child) => print(child, depth + 1))
        .join('')
    )
  }

  return {
    latestVersion,
    placeOf,
    offsetOf,
    isMounted,
    update,
    upwards,
    isWithin,
    boundsOf,
    childrenOf,
    windows,
    /** All visible views in paint order. */
    all: () => windows().flatMap(withAllWithin),
    print: () =>
      windows()
        .map((view) => print(view))
        .join(''),
    /** Position and size of a list's content. */
    contentOf: (list: View) => placeOf(latestVersion(list).children[0] ?? list),
    scrollTo: (list: View, offset: Point) => void offsets.set(list.tag, offset),
    setPage: (pager: View, page: number) => void pages.set(pager.tag, page),
  }
}
