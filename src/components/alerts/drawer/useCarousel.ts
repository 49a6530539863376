import { useEffect, useMemo, useState } from 'react'
import { Gesture } from 'react-native-gesture-handler'
import { clamp, useAnimatedReaction, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { shouldPauseAlerts } from './shouldPauseAlerts'

export const SLIDER_ANIMATION_INTERVAL = 5000
const SLIDE = { duration: 300 }
/** Lets a short, fast swipe turn the page: adds the distance that the finger would cover in this time. */
const MOMENTUM_SECONDS = 0.2

type CarouselSettings = {
  /** Ids of the pages, in order. */
  pages: string[]
  pageWidth: number
  isAutoplaying: boolean
}

const wrapIndex = (page: number, total: number) => ((page % total) + total) % total

/**
 * Carousel whose last page is followed by the first. Pages advance automatically, or when the reader swipes. When
 * `pages` changes, the visible page stays visible. If the visible page was removed, the next page replaces it.
 */
export function useCarousel({ pages, pageWidth, isAutoplaying }: CarouselSettings) {
  const total = pages.length
  /**
   * Position in pages, with a fraction during a swipe or an animation. Keeps counting after the last page. Stays the
   * same when `pages` changes, so that a running animation continues.
   */
  const position = useSharedValue(0)
  const start = useSharedValue(0)
  /** The page at which `position` settles. */
  const target = useSharedValue(0)
  /** What moves the pages: a `swipe` of the reader, or `turnTo`. Undefined for automatic turns. */
  const [movement, setMovement] = useState<'swipe' | 'turn'>()
  /** `position`, rounded to a whole page. */
  const [page, setPage] = useState(0)
  const [lastPages, setLastPages] = useState(pages)
  /** Value of `position` at which the first of `pages` is in front. */
  const [lastStart, setLastStart] = useState(0)
  let loopStart = lastStart
  if (pages !== lastPages) {
    const fromFront = lastPages.slice(wrapIndex(page - lastStart, lastPages.length))
    const front = [...fromFront, ...lastPages].find((id) => pages.includes(id))
    loopStart = wrapIndex(page - (front ? pages.indexOf(front) : 0), total)
    setLastStart(loopStart)
    setLastPages(pages)
  }
  const index = wrapIndex(page - loopStart, total)

  useAnimatedReaction(
    () => Math.round(position.get()),
    (current, previous) => {
      // Include the first call, where `previous` is null. On a busy device, the page may already have changed.
      if (current !== previous) scheduleOnRN(setPage, current)
    },
  )

  const { swipe, settleAt, turnPage } = useMemo(() => {
    const settleAt = (to: number) => {
      'worklet'
      target.set(to)
      position.set(withTiming(to, SLIDE, (isFinished) => isFinished && scheduleOnRN(setMovement, undefined)))
    }
    const swipe = Gesture.Pan()
      .enabled(total > 1)
      .activeOffsetX([-10, 10])
      .failOffsetY([-16, 16])
      .onStart(() => {
        start.set(position.get())
        scheduleOnRN(setMovement, 'swipe')
      })
      .onUpdate(({ translationX }) => position.set(start.get() - translationX / pageWidth))
      .onEnd(({ velocityX }) => {
        const from = Math.round(start.get())
        const reached = Math.round(position.get() - (velocityX * MOMENTUM_SECONDS) / pageWidth)
        settleAt(clamp(reached, from - 1, from + 1))
      })
    const turnPage = () => {
      const to = target.get() + 1
      settleAt(to)
      return to
    }
    return { swipe, settleAt, turnPage }
  }, [position, start, target, total, pageWidth])

  useEffect(() => {
    if (!isAutoplaying || movement || total < 2) return
    let timer = setTimeout(function turn() {
      const mustWait = shouldPauseAlerts()
      if (!mustWait) turnPage()
      timer = setTimeout(turn, SLIDE.duration + (mustWait ? 0 : SLIDER_ANIMATION_INTERVAL))
    }, SLIDER_ANIMATION_INTERVAL)
    return () => clearTimeout(timer)
  }, [isAutoplaying, movement, total, turnPage])

  /** Turns to the page at index `to`, by the shorter way round the loop. */
  const turnTo = (to: number) => {
    const ahead = wrapIndex(to - index, total)
    // Stops the automatic turns until the animation to the page has finished.
    setMovement('turn')
    settleAt(page + (ahead > total / 2 ? ahead - total : ahead))
  }

  /** Turns to the next page and returns its index. */
  const turnToNext = () => wrapIndex(turnPage() - loopStart, total)

  return { position, loopStart, index, movement, swipe, turnTo, turnToNext }
}
