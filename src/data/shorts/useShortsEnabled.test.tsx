/*
 * Checks how the remote flags, the reader's stored choice and the store together decide whether
 * the shorts are on. Each `open` acts as a new start of the app: it serves a set of flags, renders
 * the hook and dispatches `applyShortsDefault`. The store and `localStorage` live on between the
 * starts of one test, so a later start sees what an earlier one saved.
 */
import { act, renderHook } from '@testing-library/react'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { serveOnly } from '@/platform/flags/fakeFlags'
import { setShortsEnabled, syncSettingsData } from '../settings'
import { store } from '../store'
import { applyShortsDefault, useShortsEnabled } from '.'

jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

/** Simulates a start of the app: renders the hook and applies the default, unless a choice is stored. */
async function open(flags: Record<string, boolean>) {
  act(() => serveOnly(flags))
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>
  const { result } = renderHook(() => useShortsEnabled(), { wrapper })
  await act(() => store.dispatch(applyShortsDefault()))
  return result
}

beforeEach(async () => {
  localStorage.clear()
  // The tests share one `store`, so clearing the storage alone would leave the previous test's
  // view in memory.
  await store.dispatch(setShortsEnabled(false))
})

it('follows the remote default until the reader has chosen', async () => {
  const result = await open({ ffShortsToggleDefaultOn: true })
  expect(result.current.shortsEnabled).toBe(true)
  const listByDefault = { ffShortsToggleDefaultOn: false, ffEnableShortsToggle: true }
  expect((await open(listByDefault)).current.shortsEnabled).toBe(false)
  await act(() => result.current.update(true))
  expect((await open(listByDefault)).current.shortsEnabled).toBe(true)
})

it('ignores the choice while the station offers no switch to undo it, but not when flags are missing', async () => {
  const result = await open({ ffEnableShortsToggle: true })
  await act(() => result.current.update(true))
  const restart = async (flags: Record<string, boolean>) => {
    // A locked-in start turns the shorts off in the store but not in the storage. Without this
    // sync, the `false` of the first restart would still be there in the second.
    await act(() => store.dispatch(syncSettingsData({})))
    return (await open(flags)).current.shortsEnabled
  }
  expect(await restart({ ffEnableShortsToggle: false })).toBe(false)
  expect(await restart({})).toBe(true)
  expect(await restart({ ffEnableShortsToggle: true })).toBe(true)
})

it('keeps the stored choice while the remote configuration overrides it', async () => {
  const overruled = { shortsToggleOverride: true, shortsToggleOverrideValue: true }
  const result = await open(overruled)
  expect(result.current.shortsEnabled).toBe(true)
  // `update` returns early during an override, so nothing is stored, and the start without flags
  // below falls back to the default.
  await act(() => result.current.update(true))
  expect((await open({})).current.shortsEnabled).toBe(false)
})
