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

/**
 * Whether the shorts are on with no way back: they are no longer the default, and the station has removed the switch.
 */
export const selectIsLockedInShorts = (state: RootState) =>
  selectShortsEnabled(state) &&
  !selectShortsToggleOverride() &&
  !selectFfShortsToggleDefaultOn() &&
  ld.hasServed() &&
  !selectFfEnableShortsToggle()

/** Until the reader has chosen, the remote configuration decides whether the news is shown as story shorts. */
export const applyShortsDefault = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  if (selectShortsToggleOverride()) return
  if (!(await fetchOverrideShortsDefault())) await dispatch(setShortsEnabled(selectFfShortsToggleDefaultOn()))
  // Keep the stored choice, so that it applies again when the switch returns.
  if (selectIsLockedInShorts(getState())) dispatch(setShortsEnabledImmediate(false))
}

/** Whether the news is shown as story shorts, and a function that saves the reader's choice. */
export function useShortsEnabled() {
  const dispatch = useAppDispatch()
  const shortsEnabled = useAppSelector(selectShortsEnabled)

  /** Restores the previous view and rejects when the choice cannot be stored. */
  const update = useCallback(
    async (value: boolean) => {
      if (selectShortsToggleOverride()) return
      dispatch(setShortsEnabledImmediate(value))
      try {
        // Save this first. Otherwise a default that is still loading could overwrite the reader's choice.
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
