import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState, type ReactNode } from 'react'
import {
  useWindowDimensions,
  View,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  type ScrollViewProps,
} from 'react-native'
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated'
import { Covered } from '../Covered'
import { HeadedView } from './HeadedView'
import { belowHeader, pageBox, pageSnap, PagingView, stopsAtPages } from './PagingView'
import { usePageSteps } from './usePageSteps'

export type PagerProps<Item> = {
  items: readonly Item[]
  keyOf: (item: Item) => string
  renderPage: (item: Item, index: number, height: number) => ReactNode
  /**
   * The page in view. When it changes, a neighbour slides in and any other page is there at once. An item that
   * has moved in the list stays in view.
   */
  page: number
  /** With another one, the page is there at once, be it a neighbour. */
  edition?: number
  /** Another page has come to rest in view, or is asked for with wheel or keys: make it the `page`. */
  onPage: (index: number) => void
  /** Nearly all of a page has been in view for a moment: it is being looked at, while it may still move. */
  onView?: (index: number) => void
  /** A finger begins to move the pages; they rest again. */
  onDrag?: (isDragging: boolean) => void
  /** So many pages on each side of the nearest one are drawn with it. */
  batchOffset: number
  /** Stands above the pages and scrolls freely. The way back from the first page leads into it. */
  header?: ReactNode
  /** Below a header, this stands in place of the first page until there is one. */
  placeholder?: ReactNode
  /** Lifts all pages by so many points, which shows something of the next one. */
  lift?: SharedValue<number>
} & Pick<ScrollViewProps, 'refreshControl' | 'scrollEnabled' | 'testID'>

/** Of its height, so much of a page may be out of view. */
const HIDDEN_SHARE = 0.2
const VIEW_TIME = 50

const batchIndices = (visibleIndex: number, offset: number, length: number) =>
  Array.from({ length: 2 * offset + 1 }, (_, nth) => visibleIndex - offset + nth).filter(
    (index) => index >= 0 && index < length,
  )

/** Pages as high as the pager, one above the other. A swipe, a turn of the wheel or a key moves by one. */
export function Pager<Item>(props: PagerProps<Item>) {
  const { items, keyOf, renderPage, page, edition, onPage, onView, onDrag, batchOffset, lift, ...others } =
    props
  const { header, placeholder, ...scrollProps } = others
  const hasHeader = header !== undefined
  const count = items.length || (placeholder ? 1 : 0)
  const window = useWindowDimensions()
  const [measured, setMeasured] = useState(0)
  const height = measured || window.height
  /** Where the pages begin. */
  const [top, setTop] = useState(0)
  const [isInHeader, setInHeader] = useState(hasHeader)
  /** From there no page is near enough to be drawn. */
  const farAbove = -batchOffset - 1
  const [near, setNear] = useState({ page, at: hasHeader ? farAbove : page })
  if (near.page !== page) setNear({ page, at: page })

  const view = useRef<ScrollView>(null)
  const finger = useRef({ isDown: false, isDragging: false })
  const scroll = useRef({
    y: 0,
    restsAt: 0,
    key: '',
    edition,
    height,
    top,
    goal: undefined as number | undefined,
  })
  const key = items[page] ? keyOf(items[page]) : ''

  function goTo(index: number, animated: boolean) {
    const y = top + index * height
    // A finger that is down decides itself where the pages come to rest.
    const isAway = !finger.current.isDown && Math.abs(y - scroll.current.y) > 1
    scroll.current.goal = isAway ? index : undefined
    view.current?.scrollTo({ y, animated })
  }

  const showPage = useEffectEvent(() => {
    const before = { ...scroll.current }
    const isMoved = height !== before.height || top !== before.top
    Object.assign(scroll.current, { restsAt: page, key, edition, height, top })
    if (isInHeader || (page === before.restsAt && !isMoved)) return
    const isNeighbour = key !== before.key && Math.abs(page - before.restsAt) === 1
    goTo(page, isNeighbour && !isMoved && edition === before.edition)
  })
  useLayoutEffect(() => showPage(), [page, key, edition, height, top])

  const [inView, setInView] = useState<number>()
  const tellView = useEffectEvent((index: number) => onView?.(index))
  useEffect(() => {
    if (inView === undefined) return
    const timer = setTimeout(() => tellView(inView), VIEW_TIME)
    return () => clearTimeout(timer)
  }, [inView])

  /** The nearest page, and how far it is from its place; below 0 are the places of pages above the first one. */
  function look(y: number) {
    const at = Math.min(Math.round((y - top) / height), count - 1)
    return { at, distance: Math.abs(y - top - at * height) }
  }

  // A phone rounds the place of the first page to its own dots.
  const isHeaderAt = (y: number) => hasHeader && y < top - 1

  function follow(y: number) {
    scroll.current.y = y
    const { at, distance } = look(y)
    const nearest = Math.max(at, hasHeader ? farAbove : 0)
    const { goal } = scroll.current
    // The pages at a goal within reach are there already: those that went on the way would load again.
    const isGoalDrawn = goal === near.at && Math.abs(goal - at) <= batchOffset
    if (nearest !== near.at && !isGoalDrawn) setNear({ page, at: nearest })
    if (onView) setInView(at >= 0 && distance <= HIDDEN_SHARE * height ? at : undefined)

    const { isDown, isDragging } = finger.current
    if (isDown && !isDragging) {
      finger.current.isDragging = true
      onDrag?.(true)
    }
    // Without a finger, a header that changes its height may have moved the pages: `settle` finds out.
    if (isDown && isHeaderAt(y)) setInHeader(true)
    // The first steps of a slide are still near the page that it leaves.
    const isOnItsWay = scroll.current.goal !== undefined && scroll.current.goal !== at
    if (!isDown && !isOnItsWay && at >= 0 && distance <= 1) rest(at)
  }

  function rest(at: number) {
    Object.assign(scroll.current, { restsAt: at, goal: undefined })
    if (finger.current.isDragging) onDrag?.(false)
    finger.current.isDragging = false
    if (at !== page) onPage(at)
  }

  function noteFinger(isDown: boolean, y = scroll.current.y) {
    finger.current.isDown = isDown
    if (isDown) {
      scroll.current.goal = undefined
      setInHeader(isHeaderAt(y))
    } else if (finger.current.isDragging) follow(y)
  }

  /** Whatever has moved the pages: none is left between two places. */
  function settle(y: number) {
    scroll.current.y = y
    if (finger.current.isDown) return
    setInHeader(isHeaderAt(y))
    if (isHeaderAt(y)) return rest(0)
    // A goal may have been set while a swipe still snapped to the page before it.
    const { goal = look(y).at } = scroll.current
    if (Math.abs(y - top - goal * height) > 1) goTo(goal, true)
  }

  usePageSteps(view, {
    onStep(step) {
      if (items[page + step]) onPage(page + step)
    },
    isFree: (step) => isHeaderAt(scroll.current.y) || (hasHeader && page === 0 && step < 0),
  })

  const liftStyle = useAnimatedStyle(() => ({ transform: [{ translateY: -(lift?.get() ?? 0) }] }))

  const reach = isInHeader ? 1 : page + 2
  const withinReach = stopsAtPages && !hasHeader ? count : Math.min(reach, count)
  const pages = (
    <Animated.View
      style={[pageBox, hasHeader && belowHeader, { height: withinReach * height }, lift && liftStyle]}
    >
      {batchIndices(near.at, batchOffset, items.length).map((index) => (
        <Covered
          key={keyOf(items[index]!)}
          isCovered={index !== Math.max(near.at, 0)}
          style={[pageSnap, { position: 'absolute', top: index * height, width: '100%', height }]}
        >
          {renderPage(items[index]!, index, height)}
        </Covered>
      ))}
      {items.length === 0 && placeholder}
    </Animated.View>
  )
  const scrolling = {
    ...scrollProps,
    ref: view,
    onFinger: noteFinger,
    onRest: settle,
    showsVerticalScrollIndicator: false,
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      follow(nativeEvent.contentOffset.y),
    onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      setMeasured(layout.height)
      // A browser tells it late: by then another page may be in view.
      if (layout.height === height && !isInHeader) goTo(scroll.current.restsAt, false)
    },
  }
  if (!hasHeader) return <PagingView {...scrolling}>{pages}</PagingView>
  return (
    <HeadedView
      {...scrolling}
      headerHeight={top}
      itemHeight={height}
      maxIdx={count - 1}
      onTurn={(index) => goTo(index, true)}
    >
      <View onLayout={({ nativeEvent: { layout } }) => setTop(layout.height)}>{header}</View>
      {pages}
    </HeadedView>
  )
}
