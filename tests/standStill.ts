import type { Locator } from '@playwright/test'

const STILL_FRAMES = 30

/** Waits until a view has not moved, scrolled or grown for 30 frames: half a second, or longer on a busy machine. */
export const standStill = (view: Locator) =>
  view.evaluate(
    (element, stillFrames) =>
      new Promise<void>((resolve) => {
        let last = ''
        let frames = 0
        const look = () => {
          const now = [element.getBoundingClientRect().y, element.scrollTop, element.scrollHeight].join()
          frames = now === last ? frames + 1 : 0
          last = now
          if (frames < stillFrames) requestAnimationFrame(look)
          else resolve()
        }
        look()
      }),
    STILL_FRAMES,
  )
