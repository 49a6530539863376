/*
 * Runs the prompt hooks against the app's store with fake flags, and checks which prompts appear.
 * `meet` first puts the reader's settings, flags and alerts in place. Then a hook calls
 * `usePromptTurns` and `usePrompt` together, since the one starts the turns for which the other
 * queues. The table covers prompts that may have to wait for an introduction or a hint, and the
 * last test a prompt that is already visible.
 */
import { act, renderHook } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { alertsEndpoint, type Alert } from '@/data/alerts'
import {
  setShortsEnabled,
  setStoryShortsOnboardingSeen,
  setVideoShortsBottomNavTooltipSeen,
} from '@/data/settings'
import { store } from '@/data/store'
import { serveOnly } from '@/platform/flags/fakeFlags'
import { useHidePrompts, useBlockNewPrompts, usePrompt, usePromptTurns } from '.'

jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>

type Reader = {
  hasShorts?: boolean
  isIntroduced?: boolean
  hasClipsTab?: boolean
  isTabHintSeen?: boolean
  hasUrgentAlert?: boolean
}

/**
 * The cases share one store, so each setting is dispatched even if the reader leaves it undefined.
 * Otherwise a value from the case before would remain.
 */
async function meet(reader: Reader) {
  serveOnly({
    ffShowVideoShortsTab: true,
    ...(reader.hasClipsTab && { bottomNavBar: [{ name: 'Clips', screenID: 'VideoShorts', slug: 'clips' }] }),
  })
  await store.dispatch(setShortsEnabled(reader.hasShorts))
  await store.dispatch(setStoryShortsOnboardingSeen(reader.isIntroduced))
  await store.dispatch(setVideoShortsBottomNavTooltipSeen(reader.isTabHintSeen))
  const urgent = reader.hasUrgentAlert ? [{ uuid: '1' } as Alert] : []
  await store.dispatch(alertsEndpoint.util.upsertQueryData('getAlerts', undefined, { urgent, general: [] }))
}

it.each([
  ['shortsSwitch', 'waits for the introduction to the shorts', { hasShorts: true }, false],
  [
    'shortsSwitch',
    'is shown after the introduction to the shorts',
    { hasShorts: true, isIntroduced: true },
    true,
  ],
  ['shortsSwitch', 'is shown in the news list, which has no introduction', {}, true],
  ['invitation', 'waits for the hint at the video shorts tab', { hasClipsTab: true }, false],
  [
    'invitation',
    'is shown after the hint at the video shorts tab',
    { hasClipsTab: true, isTabHintSeen: true },
    true,
  ],
  [
    'invitation',
    'is shown if urgent alerts prevent the hint at the video shorts tab',
    { hasClipsTab: true, hasUrgentAlert: true },
    true,
  ],
  ['invitation', 'is shown if there is no video shorts tab', {}, true],
] as const)('the prompt "%s" %s', async (prompt, _, reader, shows) => {
  await meet(reader)
  const usePromptAtOnce = () => {
    usePromptTurns('Newsfeed')
    return usePrompt(prompt, true, 0)
  }
  const { result } = renderHook(usePromptAtOnce, { wrapper })
  // Even with a delay of 0 the turn starts in a timer. This timer is set later and so resolves
  // after it, and `act` applies the resulting render.
  await act(() => new Promise((resolve) => setTimeout(resolve)))
  expect(result.current).toBe(shows)
})

it('a prompt stays visible while a dialog may open, and disappears when the dialog opens', async () => {
  await meet({})
  const useScreen = ({ isAwaited, isOpen }: { isAwaited?: boolean; isOpen?: boolean }) => {
    useBlockNewPrompts(isAwaited ?? false)
    useHidePrompts(isOpen ?? false)
    usePromptTurns('Newsfeed')
    return usePrompt('listen', true, 0)
  }
  const { result, rerender } = renderHook(useScreen, { wrapper, initialProps: {} })
  await act(() => new Promise((resolve) => setTimeout(resolve)))
  // A rerender replaces all props. Here only new prompts are blocked; in the next one `isAwaited`
  // is false again, so the prompt disappears because of `useHidePrompts` alone.
  rerender({ isAwaited: true })
  expect(result.current).toBe(true)
  rerender({ isOpen: true })
  expect(result.current).toBe(false)
})
