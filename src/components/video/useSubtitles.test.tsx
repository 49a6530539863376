/*
 * Mounts the hook twice against one shared store, first with a storage read that fails and then
 * with one that succeeds, and checks what the storage holds after each step.
 */
import { act, renderHook } from '@testing-library/react'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { store } from '@/data/store'
import { LocalStorageWrapper } from '@/platform/keyValueStore'
import { useSubtitles } from './useSubtitles'

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>
const open = () => act(async () => renderHook(useSubtitles, { wrapper }))
const stored = () => LocalStorageWrapper.get('@video')

test('subtitle settings are stored from the first launch on, but never replace unreadable ones', async () => {
  jest.spyOn(LocalStorageWrapper, 'get').mockRejectedValueOnce(new Error('The storage is locked'))
  const { result } = await open()
  await act(async () => result.current.setSubtitles({ enabled: true, language: 'es' }))
  expect(await stored()).toBeNull()

  // The failed read left `loaded` false, so this second mount reads again. That read succeeds, and
  // the choice still held in the store is written.
  await open()
  expect(await stored()).toEqual({ enabled: true, language: 'es', loaded: true })
  await act(async () => result.current.setSubtitles({ enabled: false, language: null }))
  expect(await stored()).toEqual({ enabled: false, language: null, loaded: true })
})
