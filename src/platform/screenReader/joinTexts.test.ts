/*
 * Checks with fake timers that a repeated text is dropped only while it still waits: once the
 * first announcement has emptied the queue, the same text is announced again.
 */
import { joinTexts } from './joinTexts'

it('announces all texts of a moment together, and repeated texts only once', () => {
  jest.useFakeTimers()
  const announced: string[] = []
  const announce = joinTexts((text) => announced.push(text))
  for (const text of ['Bridge closed', 'Gas leak', 'Bridge closed']) announce(text)
  jest.runAllTimers()
  announce('Bridge closed')
  jest.runAllTimers()
  expect(announced).toEqual(['Bridge closed. Gas leak', 'Bridge closed'])
})
