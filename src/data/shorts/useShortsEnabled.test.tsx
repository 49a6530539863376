import { act, renderHook } from '@testing-library/react'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { serveOnly } from '@/platform/flags/fakeFlags'
import { setShortsEnabled } from '../settings'
import { store } from '../store'
import { followShortsDefault, useShortsEnabled } from '.'

jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

/** As at a start of the app, with what the device holds. */
async function open(flags: Record<string, boolean>) {
  act(() => serveOnly(flags))
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>
  const { result } = renderHook(() => useShortsEnabled(), { wrapper })
  await act(() => store.dispatch(followShortsDefault()))
  return result
}

beforeEach(async () => {
  localStorage.clear()
  await store.dispatch(setShortsEnabled(false))
})

it('follows the remote default until the reader has chosen', async () => {
  const result = await open({ ffShortsToggleDefaultOn: true })
  expect(result.current.shortsEnabled).toBe(true)
  expect((await open({ ffShortsToggleDefaultOn: false })).current.shortsEnabled).toBe(false)
  await act(() => result.current.update(true))
  expect((await open({ ffShortsToggleDefaultOn: false })).current.shortsEnabled).toBe(true)
})

it('leaves the choice alone while the remote configuration overrules it', async () => {
  const overruled = { shortsToggleOverride: true, shortsToggleOverrideValue: true }
  const result = await open(overruled)
  expect(result.current.shortsEnabled).toBe(true)
  await act(() => result.current.update(true))
  expect((await open({})).current.shortsEnabled).toBe(false)
})
