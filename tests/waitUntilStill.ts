import type { Locator } from '@playwright/test'

const STILL_FRAMES = 30

/** Waits until a view has not moved, scrolled or grown for 30 frames: half a second, or longer on a busy machine. */
export const waitUntilStill = (view: Locator) =>
  view.evaluate(
    (element, stillFrames) =>
      new Promise<void>((resolve) => {
        let last = ''
        let frames = 0
        const checkFrame = () => {
          const now = [element.getBoundingClientRect().y, element.scrollTop, element.scrollHeight].join()
          frames = now === last ? frames + 1 : 0
          last = now
          if (frames < stillFrames) requestAnimationFrame(checkFrame)
          else resolve()
        }
        checkFrame()
      }),
    STILL_FRAMES,
  )
