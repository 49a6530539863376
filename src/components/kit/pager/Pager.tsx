import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState, type ReactNode } from 'react'
import { useWindowDimensions, type ScrollView, type ScrollViewProps } from 'react-native'
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated'
import { Covered } from '../Covered'
import { boxOf, pageSnap, PagingView } from './PagingView'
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
  /** Another page has come to rest in view, or is asked for with wheel or keys: make it the `page`. */
  onPage: (index: number) => void
  /** Nearly all of a page has been in view for a moment: it is being looked at, while it may still move. */
  onView?: (index: number) => void
  /** A finger begins to move the pages; they rest again. */
  onDrag?: (isDragging: boolean) => void
  /** At most so many pages are drawn: the nearest one and its neighbours. An odd number. */
  mountedPages: number
  /** Lifts all pages by so many points, which shows something of the next one. */
  lift?: SharedValue<number>
  refreshControl?: ScrollViewProps['refreshControl']
  testID?: string
}

/** Of its height, so much of a page may be out of view. */
const HIDDEN_SHARE = 0.2
const VIEW_TIME = 50

/** Pages as high as the pager, one above the other. A swipe, a turn of the wheel or a key moves by one. */
export function Pager<Item>(props: PagerProps<Item>) {
  const { items, keyOf, renderPage, page, onPage, onView, onDrag, mountedPages, lift, ...scrollProps } = props
  const window = useWindowDimensions()
  const [measured, setMeasured] = useState(0)
  const height = measured || window.height
  const [near, setNear] = useState({ page, at: page })
  if (near.page !== page) setNear({ page, at: page })

  const view = useRef<ScrollView>(null)
  const finger = useRef({ isDown: false, isDragging: false })
  const scroll = useRef({ offset: 0, restsAt: 0, key: '', height, goal: undefined as number | undefined })
  const key = items[page] ? keyOf(items[page]) : ''

  function goTo(index: number, animated: boolean) {
    const y = index * height
    scroll.current.goal = Math.abs(y - scroll.current.offset) > 1 ? index : undefined
    view.current?.scrollTo({ y, animated })
  }

  const showPage = useEffectEvent(() => {
    const { restsAt, height: before, key: shownKey } = scroll.current
    scroll.current.key = key
    if (page === restsAt && height === before) return
    Object.assign(scroll.current, { restsAt: page, height })
    goTo(page, height === before && key !== shownKey && Math.abs(page - restsAt) === 1)
  })
  useLayoutEffect(() => showPage(), [page, key, height])

  const [inView, setInView] = useState<number>()
  const tellView = useEffectEvent((index: number) => onView?.(index))
  useEffect(() => {
    if (inView === undefined) return
    const timer = setTimeout(() => tellView(inView), VIEW_TIME)
    return () => clearTimeout(timer)
  }, [inView])

  function follow(offset: number) {
    scroll.current.offset = offset
    const at = Math.min(Math.max(Math.round(offset / height), 0), items.length - 1)
    if (at !== near.at) setNear({ page, at })
    if (onView) setInView(Math.abs(offset - at * height) <= HIDDEN_SHARE * height ? at : undefined)

    const { isDown, isDragging } = finger.current
    if (isDown && !isDragging) {
      finger.current.isDragging = true
      onDrag?.(true)
    }
    // The first steps of a slide are still near the page that it leaves.
    const isOnItsWay = scroll.current.goal !== undefined && scroll.current.goal !== at
    if (!isDown && !isOnItsWay && Math.abs(offset - at * height) <= 1) rest(at)
  }

  function rest(at: number) {
    Object.assign(scroll.current, { restsAt: at, goal: undefined })
    if (finger.current.isDragging) onDrag?.(false)
    finger.current.isDragging = false
    if (at !== page) onPage(at)
  }

  function noteFinger(isDown: boolean) {
    finger.current.isDown = isDown
    if (isDown) scroll.current.goal = undefined
    else if (finger.current.isDragging) follow(scroll.current.offset)
  }

  usePageSteps(view, (step) => {
    if (items[page + step]) onPage(page + step)
  })

  const liftStyle = useAnimatedStyle(() => ({ transform: [{ translateY: -(lift?.get() ?? 0) }] }))

  const first = Math.max(near.at - Math.floor(mountedPages / 2), 0)
  const mounted = items.slice(first, near.at + Math.floor(mountedPages / 2) + 1)
  return (
    <PagingView
      {...scrollProps}
      ref={view}
      onFinger={noteFinger}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
      onLayout={({ nativeEvent: { layout } }) => {
        // While another screen hides the pager it has no height, and cannot be scrolled.
        if (layout.height === 0) return
        setMeasured(layout.height)
        if (layout.height === height) goTo(page, false)
      }}
    >
      <Animated.View style={[boxOf(items.length, page, height), lift && liftStyle]}>
        {mounted.map((item, nth) => (
          <Covered
            key={keyOf(item)}
            isCovered={first + nth !== near.at}
            style={[pageSnap, { position: 'absolute', top: (first + nth) * height, width: '100%', height }]}
          >
            {renderPage(item, first + nth, height)}
          </Covered>
        ))}
      </Animated.View>
    </PagingView>
  )
}
