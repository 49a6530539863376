import { useEffect, useEffectEvent, useRef } from 'react'
import { InViewScrollView } from '../inView'
import { listenToFinger } from './listenToFinger'
import type { HeadedViewProps } from './types'
import { computeScrollClamp, computeShortsIndex, computeSnapTarget, isInShortsSection } from './snapping'

/** If the finger has not moved for this many milliseconds before it is lifted, its speed counts as 0. */
const STILL_TIME = 50

/** After this many milliseconds without a scroll event, the pages have stopped. */
const SETTLE_DELAY_MS = 100

type Drag = {
  dragStartOffset: number
  startIdx: number
  /** Height of the header at the start of the drag. */
  startHeight: number
  /** Who moves the content during this drag: the browser or this component. Unknown until the finger moves. */
  mover?: 'browser' | 'pages'
  rawVelocityY: number
  /** Position of the finger in the last touch event, and the time of that event. */
  x: number
  y: number
  time: number
}

/** Whether an element inside the pages can scroll in the direction of the drag. */
function scrollsInside(pages: HTMLElement, target: Element, distance: number) {
  for (let part: Element | null = target; part && part !== pages; part = part.parentElement) {
    const { scrollTop, scrollHeight, clientHeight } = part
    const room = distance < 0 ? scrollTop : scrollHeight - clientHeight - scrollTop
    if (room >= 1 && /auto|scroll/.test(getComputedStyle(part).overflowY)) return true
  }
  return false
}

/**
 * Scroll view with a header that scrolls freely, and pages below it that snap to the top. The browser only scrolls the
 * header. This component moves the pages, because the browser would keep scrolling after the finger is lifted.
 */
export function HeadedView(props: HeadedViewProps) {
  const { ref, headerHeight, itemHeight, maxIdx, onFinger, onSnap, onSettled, ...view } = props
  const drag = useRef<Drag>(undefined)

  const begin = useEffectEvent((pages: HTMLElement, { touches, timeStamp }: TouchEvent) => {
    const [{ clientX: x, clientY: y }] = touches as unknown as [Touch]
    const dragStartOffset = pages.scrollTop
    const startIdx = computeShortsIndex(dragStartOffset, headerHeight, itemHeight)
    const isAlone = touches.length === 1 && view.scrollEnabled !== false
    const finger = { dragStartOffset, startIdx, startHeight: headerHeight, rawVelocityY: 0, x, y }
    drag.current = isAlone ? { ...finger, time: timeStamp } : undefined
    onFinger(true, dragStartOffset)
  })

  const move = useEffectEvent((pages: HTMLElement, event: TouchEvent) => {
    const finger = drag.current
    if (!finger) return
    const [{ clientX: x, clientY: y }] = event.touches as unknown as [Touch]
    const distance = finger.y - y
    if (!finger.mover) {
      const isAtHeader = !isInShortsSection(finger.dragStartOffset + 1, headerHeight)
      const isForBrowser =
        isAtHeader ||
        (finger.startIdx === 0 && distance < 0) ||
        Math.abs(finger.x - x) > Math.abs(distance) ||
        scrollsInside(pages, event.target as Element, distance)
      finger.mover = isForBrowser ? 'browser' : 'pages'
    }
    if (finger.mover === 'browser') return
    event.preventDefault()
    const offset = pages.scrollTop + distance
    const hold = computeScrollClamp(offset, finger.startIdx, headerHeight, itemHeight)
    pages.scrollTop = hold.clamped ? hold.offset : offset
    const rawVelocityY = -distance / (event.timeStamp - finger.time)
    Object.assign(finger, { rawVelocityY, x, y, time: event.timeStamp })
  })

  const end = useEffectEvent((pages: HTMLElement, { timeStamp }: TouchEvent) => {
    const finger = drag.current
    drag.current = undefined
    // Call `onFinger` before `onSnap`, because the pager only stores the goal of a scroll when no finger is down.
    onFinger(false, pages.scrollTop)
    if (finger?.mover === 'pages') {
      const isStill = timeStamp - finger.time > STILL_TIME
      const target = computeSnapTarget({
        ...finger,
        // If the header has grown during the drag, the pages have moved down by the same distance.
        dragStartOffset: finger.dragStartOffset + headerHeight - finger.startHeight,
        endY: pages.scrollTop,
        rawVelocityY: isStill ? 0 : finger.rawVelocityY,
        maxIdx,
        headerHeight,
        itemHeight,
      })
      if (target.shouldSnap) onSnap(target.targetIdx)
    }
  })
  const settle = useEffectEvent((pages: HTMLElement) => onSettled(pages.scrollTop))

  useEffect(() => {
    const pages = ref.current!.getScrollableNode() as HTMLElement
    const listeners = new AbortController()
    const { signal } = listeners
    let timer: ReturnType<typeof setTimeout> | undefined
    const settleSoon = () => {
      clearTimeout(timer)
      timer = setTimeout(() => settle(pages), SETTLE_DELAY_MS)
    }
    const letGo = (event: TouchEvent) => {
      if (event.touches.length > 0) return
      end(pages, event)
      settleSoon()
    }
    listenToFinger(pages, signal, (event) => begin(pages, event), letGo)
    pages.addEventListener('touchmove', (event) => move(pages, event), { signal, passive: false })
    pages.addEventListener('scroll', settleSoon, { signal })
    return () => {
      clearTimeout(timer)
      listeners.abort()
    }
  }, [ref])

  return <InViewScrollView {...view} ref={ref} style={{ flex: 1 }} />
}
