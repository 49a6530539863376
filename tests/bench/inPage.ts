/** Playwright sends each of these functions to the page separately, so they can't use imports or call each other. */

/** Scrolls from top to end, 60 points per frame, until no more content loads. */
export async function scrollToEnd(testId: string) {
  const scroller = document.querySelector(`[data-testid="${testId}"]`)!
  // The loop below causes a `scrollend` event in each frame. A finger causes only one, at the end. So hide these events
  // from the app.
  const scrolling = new AbortController()
  const { signal } = scrolling
  window.addEventListener('scrollend', (event) => event.stopImmediatePropagation(), { capture: true, signal })
  scroller.scrollTop = 0
  for (let idleFrames = 0; idleFrames < 60;) {
    const before = scroller.scrollTop
    scroller.scrollTop += 60
    idleFrames = scroller.scrollTop > before ? 0 : idleFrames + 1
    await new Promise(requestAnimationFrame)
  }
  scrolling.abort()
}

/** Returns the markup of all rows from top to bottom. In a browser, the list keeps all of them rendered. */
export function collectRows(): string {
  const card = document.querySelector('[data-testid="Newsfeed/feed-list"] [data-testid*="_teaser_pos_"]')!
  const rows = [...card.closest('[style*="top:"]')!.parentElement!.children] as HTMLElement[]
  return rows
    .sort((one, other) => Number.parseFloat(one.style.top) - Number.parseFloat(other.style.top))
    .map((row) => {
      const copy = row.cloneNode(true) as HTMLElement
      copy.style.position = 'relative'
      copy.style.top = ''
      return copy.outerHTML
    })
    .join('\n')
}

/** Returns the markup of the story with its embeds. Embedded pages are in the `srcdoc` of their iframes. */
export const collectStory = () => document.querySelector('[data-testid="story"]')!.innerHTML

export const collectStyles = () =>
  [...document.styleSheets].flatMap((sheet) => [...sheet.cssRules].map((rule) => rule.cssText)).join('\n')

/** Checks a pager in each frame: which short is visible, and whether its text and images are rendered. */
export function watchPages(testId: string) {
  const pager = document.querySelector(`[data-testid="${testId}"]`)!
  const seen = { short: 1, frames: 0, blankFrames: 0 }
  void (async () => {
    for (;;) {
      const { top, bottom } = pager.getBoundingClientRect()
      const isDrawn = [top + 1, bottom - 1].every((y) =>
        [...pager.firstElementChild!.firstElementChild!.children].some((page) => {
          const box = page.getBoundingClientRect()
          const pictures = [...page.querySelectorAll('img')]
          return (
            box.top <= y && box.bottom >= y && page.textContent && pictures.every((each) => each.complete)
          )
        }),
      )
      seen.short = Math.round(pager.scrollTop / pager.clientHeight) + 1
      seen.frames += 1
      if (!isDrawn) seen.blankFrames += 1
      await new Promise(requestAnimationFrame)
    }
  })()
  return seen
}
