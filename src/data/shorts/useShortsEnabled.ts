import { useCallback } from 'react'
import {
  ld,
  selectFfEnableShortsToggle,
  selectFfShortsToggleDefaultOn,
  selectShortsToggleOverride,
} from '@/config'
import { useAppDispatch, useAppSelector } from '../hooks'
import {
  fetchOverrideShortsDefault,
  saveOverrideShortsDefault,
  selectShortsEnabled,
  setShortsEnabled,
  setShortsEnabledImmediate,
} from '../settings'
import type { RootState } from '../rootReducer'
import type { AppDispatch } from '../store'

/** Without the switch nothing leads back from shorts that are no longer the station's own choice. */
export const selectIsLockedInShorts = (state: RootState) =>
  selectShortsEnabled(state) &&
  !selectShortsToggleOverride() &&
  !selectFfShortsToggleDefaultOn() &&
  ld.hasServed() &&
  !selectFfEnableShortsToggle()

/** Shows the news by default as the remote configuration says, until the reader has chosen. */
export const followShortsDefault = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  if (selectShortsToggleOverride()) return
  if (!(await fetchOverrideShortsDefault())) await dispatch(setShortsEnabled(selectFfShortsToggleDefaultOn()))
  // The stored choice rests until there is a switch again.
  if (selectIsLockedInShorts(getState())) dispatch(setShortsEnabledImmediate(false))
}

/** Whether the news come as story shorts, and the reader's own choice. */
export function useShortsEnabled() {
  const dispatch = useAppDispatch()
  const shortsEnabled = useAppSelector(selectShortsEnabled)

  /** Rejects when the choice cannot be stored; the view is then as it was. */
  const update = useCallback(
    async (value: boolean) => {
      if (selectShortsToggleOverride()) return
      dispatch(setShortsEnabledImmediate(value))
      try {
        // Marked before it is stored, or a default on its way could still undo the choice.
        await saveOverrideShortsDefault(true)
        await dispatch(setShortsEnabled(value)).unwrap()
      } catch (error) {
        dispatch(setShortsEnabledImmediate(!value))
        throw error
      }
    },
    [dispatch],
  )

  return { shortsEnabled, update }
}
