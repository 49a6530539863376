import { useEffect, useMemo, useState } from 'react'
import { Gesture } from 'react-native-gesture-handler'
import { clamp, useAnimatedReaction, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { mustStandStill } from './mustStandStill'

export const SLIDER_ANIMATION_INTERVAL = 5000
const SLIDE = { duration: 300 }
/** A flick moves the pages as far as they would have come in this share of a second. */
const MOMENTUM = 0.2

type CarouselSettings = {
  /** The pages' ids, in their order. */
  pages: string[]
  pageWidth: number
  movesByItself: boolean
}

const inLoop = (page: number, total: number) => ((page % total) + total) % total

/**
 * Pages in a loop, turned by a finger or, a while after each stop, by themselves. The one in front stays there while
 * others come and go; the next takes its place.
 */
export function useCarousel({ pages, pageWidth, movesByItself }: CarouselSettings) {
  const total = pages.length
  /** Counts on past the last page. Whatever comes or goes leaves it alone, so that a move under way goes on. */
  const position = useSharedValue(0)
  const start = useSharedValue(0)
  const [isSwiped, setIsSwiped] = useState(false)
  /** The whole `position`. */
  const [page, setPage] = useState(0)
  const [lastPages, setLastPages] = useState(pages)
  /** Where the first of the pages stands. */
  const [lastStart, setLastStart] = useState(0)
  let loopStart = lastStart
  if (pages !== lastPages) {
    const fromFront = lastPages.slice(inLoop(page - lastStart, lastPages.length))
    const front = [...fromFront, ...lastPages].find((id) => pages.includes(id))
    loopStart = inLoop(page - (front ? pages.indexOf(front) : 0), total)
    setLastStart(loopStart)
    setLastPages(pages)
  }
  const index = inLoop(page - loopStart, total)

  useAnimatedReaction(
    () => Math.round(position.get()),
    (current, previous) => {
      // The first run counts, too: on a busy device, a turn can be over by then.
      if (current !== previous) scheduleOnRN(setPage, current)
    },
  )

  const { swipe, settleAt, turnPage } = useMemo(() => {
    const settleAt = (to: number) => {
      'worklet'
      position.set(withTiming(to, SLIDE, (isAtRest) => isAtRest && scheduleOnRN(setIsSwiped, false)))
    }
    const swipe = Gesture.Pan()
      .enabled(total > 1)
      .activeOffsetX([-10, 10])
      .failOffsetY([-16, 16])
      .onStart(() => {
        start.set(position.get())
        scheduleOnRN(setIsSwiped, true)
      })
      .onUpdate(({ translationX }) => position.set(start.get() - translationX / pageWidth))
      .onEnd(({ velocityX }) => {
        const from = Math.round(start.get())
        const reached = Math.round(position.get() - (velocityX * MOMENTUM) / pageWidth)
        settleAt(clamp(reached, from - 1, from + 1))
      })
    const turnPage = () => settleAt(Math.round(position.get()) + 1)
    return { swipe, settleAt, turnPage }
  }, [position, start, total, pageWidth])

  useEffect(() => {
    if (!movesByItself || isSwiped || total < 2) return
    let timer = setTimeout(function turn() {
      const mustWait = mustStandStill()
      if (!mustWait) turnPage()
      timer = setTimeout(turn, SLIDE.duration + (mustWait ? 0 : SLIDER_ANIMATION_INTERVAL))
    }, SLIDER_ANIMATION_INTERVAL)
    return () => clearTimeout(timer)
  }, [movesByItself, isSwiped, total, turnPage])

  /** The shorter way round. */
  const turnTo = (to: number) => {
    const ahead = inLoop(to - index, total)
    // The wait for the next turn begins anew.
    setIsSwiped(true)
    settleAt(page + (ahead > total / 2 ? ahead - total : ahead))
  }

  return { position, loopStart, index, isSwiped, swipe, turnPage, turnTo }
}
