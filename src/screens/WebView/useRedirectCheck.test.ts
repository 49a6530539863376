import { renderHook } from '@testing-library/react'
import { useRedirectCheck } from './useRedirectCheck'

const uri = 'https://login.brakmont.example/merge'

test('only a step to another origin than the first is refused and handed over', () => {
  const intercepted: unknown[] = []
  const { result } = renderHook(() =>
    useRedirectCheck({
      uri,
      closeOnRedirect: true,
      onRedirectIntercepted: (...call) => void intercepted.push(call),
    }),
  )
  const check = result.current
  expect(['https://', uri, `${uri}/step?status=1`].map(check)).toEqual([true, true, true])
  expect(intercepted).toEqual([])

  const done = 'https://www.example.com/done?status=failed&status=merged&id=7'
  expect([done, 'https://'].map(check)).toEqual([false, false])
  expect(intercepted).toEqual([
    [done, { status: 'merged', id: '7' }],
    ['https://', {}],
  ])
})

test('without the flag every step is allowed', () => {
  const { result } = renderHook(() => useRedirectCheck({ uri }))
  expect([uri, 'https://www.example.com/'].map(result.current)).toEqual([true, true])
})
