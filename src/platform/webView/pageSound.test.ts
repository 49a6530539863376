/*
 * Runs the `pageSound` script in the test's own document and checks which messages it posts.
 */
import { pageSound } from './pageSound'

it('reports a tap into a video frame, even if the page is notified before the focus has moved', () => {
  jest.useFakeTimers()
  const postMessage = jest.fn()
  Object.assign(window, { ReactNativeWebView: { postMessage } })
  document.body.innerHTML = '<iframe allow="picture-in-picture"></iframe>'
  window.eval(pageSound)

  // The body still has the focus, so this call only starts the 250 ms timer that notices the later
  // move.
  window.eval('noteTouchedFrame()')
  expect(postMessage).not.toHaveBeenCalled()
  document.querySelector('iframe')!.focus()
  jest.advanceTimersByTime(250)
  expect(postMessage.mock.calls).toEqual([['sound:true']])
})
