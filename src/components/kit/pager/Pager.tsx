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
   * Index of the visible page. When the index changes, the pager slides to a neighbouring page, and jumps to any other
   * page. If the index changes only because the visible item has moved in the list, the item stays visible.
   */
  page: number
  /** Version of the list. When it changes, the pager jumps to `page` without sliding, even to a neighbouring page. */
  edition?: number
  /**
   * Called when the pager has stopped at another page, or when the reader requests one with the wheel or a key. The
   * caller has to set this index as `page`.
   */
  onPage: (index: number) => void
  /** Called when nearly all of a page has been visible for a moment. The page may still be moving. */
  onView?: (index: number) => void
  /** Called with true when a finger starts to move the pages, and with false when they have stopped. */
  onDrag?: (isDragging: boolean) => void
  /** Number of pages that are rendered on each side of the visible page. */
  batchOffset: number
  /** Content above the pages. It scrolls freely, and is reached by swiping back from the first page. */
  header?: ReactNode
  /** Shown in place of the first page while there are no items. */
  placeholder?: ReactNode
  /** Distance by which all pages are moved up, to reveal a part of the next page. */
  lift?: SharedValue<number>
} & Pick<ScrollViewProps, 'refreshControl' | 'scrollEnabled' | 'testID'>

/** Share of a page's height that may be hidden when `onView` is called. */
const HIDDEN_SHARE = 0.2
const VIEW_TIME = 50

const batchIndices = (visibleIndex: number, offset: number, length: number) =>
  Array.from({ length: 2 * offset + 1 }, (_, nth) => visibleIndex - offset + nth).filter(
    (index) => index >= 0 && index < length,
  )

/** Vertical pager. Each page is as high as the pager. A swipe, a turn of the wheel or a key moves by one page. */
export function Pager<Item>(props: PagerProps<Item>) {
  const { items, keyOf, renderPage, page, edition, onPage, onView, onDrag, batchOffset, lift, ...others } =
    props
  const { header, placeholder, ...scrollProps } = others
  const hasHeader = header !== undefined
  const count = items.length || (placeholder ? 1 : 0)
  const window = useWindowDimensions()
  const [measured, setMeasured] = useState(0)
  const height = measured || window.height
  /** Offset of the first page, which is the height of the header. */
  const [top, setTop] = useState(0)
  const [isInHeader, setInHeader] = useState(hasHeader)
  /** Index that stands for the header. It is so far before the first page that no page is rendered. */
  const farAbove = -batchOffset - 1
  const [near, setNear] = useState({ page, at: hasHeader ? farAbove : page })
  if (near.page !== page) setNear({ page, at: page })

  const view = useRef<ScrollView>(null)
  const finger = useRef({ isDown: false, isDragging: false })
  const scroll = useRef({
    y: 0,
    settledPage: 0,
    key: '',
    edition,
    height,
    top,
    goal: undefined as number | undefined,
  })
  const key = items[page] ? keyOf(items[page]) : ''

  function goTo(index: number, animated: boolean) {
    const y = top + index * height
    // `goal` is the page to which the pager scrolls by itself. While a finger drags the pages, there is no goal.
    const isAway = !finger.current.isDown && Math.abs(y - scroll.current.y) > 1
    scroll.current.goal = isAway ? index : undefined
    view.current?.scrollTo({ y, animated })
  }

  const showPage = useEffectEvent(() => {
    const before = { ...scroll.current }
    const isMoved = height !== before.height || top !== before.top
    Object.assign(scroll.current, { settledPage: page, key, edition, height, top })
    if (isInHeader || (page === before.settledPage && !isMoved)) return
    const isNeighbour = key !== before.key && Math.abs(page - before.settledPage) === 1
    goTo(page, isNeighbour && !isMoved && edition === before.edition)
  })
  useLayoutEffect(() => showPage(), [page, key, edition, height, top])

  const [inView, setInView] = useState<number>()
  const notifyView = useEffectEvent((index: number) => onView?.(index))
  useEffect(() => {
    if (inView === undefined) return
    const timer = setTimeout(() => notifyView(inView), VIEW_TIME)
    return () => clearTimeout(timer)
  }, [inView])

  /**
   * Returns the index of the page whose top is nearest to the scroll position `y`, and the distance between the two. A
   * negative index means that `y` is in the header.
   */
  function findNearestPage(y: number) {
    const at = Math.min(Math.round((y - top) / height), count - 1)
    return { at, distance: Math.abs(y - top - at * height) }
  }

  // Android rounds the position of the first page to physical pixels, so allow a difference of one point.
  const isHeaderAt = (y: number) => hasHeader && y < top - 1

  function handleScroll(y: number) {
    scroll.current.y = y
    const { at, distance } = findNearestPage(y)
    const nearest = Math.max(at, hasHeader ? farAbove : 0)
    const { goal } = scroll.current
    // During a slide to a nearby page, keep the pages around the goal mounted. Otherwise they would have to load again.
    const isGoalRendered = goal === near.at && Math.abs(goal - at) <= batchOffset
    if (nearest !== near.at && !isGoalRendered) setNear({ page, at: nearest })
    if (onView) setInView(at >= 0 && distance <= HIDDEN_SHARE * height ? at : undefined)

    const { isDown, isDragging } = finger.current
    if (isDown && !isDragging) {
      finger.current.isDragging = true
      onDrag?.(true)
    }
    // Only check this during a drag, because a change of the header's height also causes scroll events.
    if (isDown && isHeaderAt(y)) setInHeader(true)
    // At the start of a slide to another page, the old page is still the nearest one. It must not count as settled.
    const isOnItsWay = scroll.current.goal !== undefined && scroll.current.goal !== at
    if (!isDown && !isOnItsWay && at >= 0 && distance <= 1) handleSettled(at)
  }

  function handleSettled(at: number) {
    Object.assign(scroll.current, { settledPage: at, goal: undefined })
    if (finger.current.isDragging) onDrag?.(false)
    finger.current.isDragging = false
    if (at !== page) onPage(at)
  }

  function handleFinger(isDown: boolean, y = scroll.current.y) {
    finger.current.isDown = isDown
    if (isDown) {
      scroll.current.goal = undefined
      setInHeader(isHeaderAt(y))
    } else if (finger.current.isDragging) handleScroll(y)
  }

  /** Called when scrolling has ended, for any reason. Makes sure that the pager doesn't stop between two pages. */
  function handleScrollEnd(y: number) {
    scroll.current.y = y
    if (finger.current.isDown) return
    setInHeader(isHeaderAt(y))
    if (isHeaderAt(y)) return handleSettled(0)
    // The end of a swipe can interrupt `goTo` before the pager reaches its goal. If so, scroll on to the goal.
    const { goal = findNearestPage(y).at } = scroll.current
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
    onFinger: handleFinger,
    onSettled: handleScrollEnd,
    showsVerticalScrollIndicator: false,
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      handleScroll(nativeEvent.contentOffset.y),
    onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      setMeasured(layout.height)
      // Don't use `page` here. Browsers report the layout with a delay, so `page` may be outdated.
      if (layout.height === height && !isInHeader) goTo(scroll.current.settledPage, false)
    },
  }
  if (!hasHeader) return <PagingView {...scrolling}>{pages}</PagingView>
  return (
    <HeadedView
      {...scrolling}
      headerHeight={top}
      itemHeight={height}
      maxIdx={count - 1}
      onSnap={(index) => goTo(index, true)}
    >
      <View onLayout={({ nativeEvent: { layout } }) => setTop(layout.height)}>{header}</View>
      {pages}
    </HeadedView>
  )
}
