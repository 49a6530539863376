/*
 * Calls the function that the hook returns with URLs in the order in which a page would open them.
 */
import { renderHook } from '@testing-library/react'
import { useRedirectCheck } from './useRedirectCheck'

const uri = 'https://login.brakmont.example/merge'

test.each([
  ['https://www.example.com/done?status=failed&status=merged&id=7', { status: 'merged', id: '7' }],
  ['https://', {}],
])('a redirect to %s closes the screen once and is passed to the callback', (done, query) => {
  const onRedirectIntercepted = jest.fn()
  const { result } = renderHook(() => useRedirectCheck({ uri, closeOnRedirect: true, onRedirectIntercepted }))
  const check = result.current
  expect(['https://', uri, `${uri}/step?status=1`].map(check)).toEqual([true, true, true])
  expect(onRedirectIntercepted).not.toHaveBeenCalled()

  // Both calls are blocked, but only the first reaches the callback. Of the two `status` values,
  // the last one wins.
  expect([done, done].map(check)).toEqual([false, false])
  expect(onRedirectIntercepted.mock.calls).toEqual([[done, query]])
})

test('without the flag, every URL is allowed', () => {
  const { result } = renderHook(() => useRedirectCheck({ uri }))
  expect([uri, 'https://www.example.com/'].map(result.current)).toEqual([true, true])
})
