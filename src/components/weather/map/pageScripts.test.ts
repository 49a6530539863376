/*
 * Runs the page scripts in jsdom with fake timers and takes the page through three states: no
 * frame, a frame whose document is out of reach, and a frame that can be styled.
 */
import { iframeStateSignaler, iframeStyleJs } from './pageScripts'

/**
 * Indirect eval runs the script in the global scope, as a script element would.
 */
const run = (script: string) => (0, eval)(script)
const postMessage = jest.fn()

/** Adds a frame without a URL, because jsdom creates the document of such a frame immediately. */
const addFrame = () => document.body.appendChild(document.createElement('iframe'))

test("the page waits for a frame that it can style, reports it once, and hides the map's controls", () => {
  jest.useFakeTimers()
  Object.assign(window, { ReactNativeWebView: { postMessage } })
  run(iframeStateSignaler)
  jest.advanceTimersByTime(2000)
  run(iframeStyleJs)

  const foreign = addFrame()
  Object.defineProperty(foreign, 'contentDocument', { value: null, configurable: true })
  jest.advanceTimersByTime(2000)
  expect(postMessage).not.toHaveBeenCalled()

  foreign.remove()
  const frame = addFrame()
  jest.advanceTimersByTime(2000)
  // Two seconds leave time for several checks at 500 ms, yet one message arrives, because a
  // successful check schedules no further one.
  expect(postMessage.mock.calls).toEqual([['1']])

  run(iframeStyleJs)
  const zoom = frame.contentDocument!.createElement('div')
  zoom.className = 'wxmap--src-widgets-map-components-layouts-default-zoom-zoom__root'
  frame.contentDocument!.body.append(zoom)
  expect(frame.contentWindow!.getComputedStyle(zoom).display).toBe('none')
})
