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
 * Whether the reader cannot turn the story shorts off: they are on, but no longer the default, and the station has
 * removed the button that turns them off.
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
  // The station has removed the button that turns the shorts off, so turn them off here. Change only the store: if the
  // button returns, the choice on the device applies again.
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
        // First save that the reader has chosen. Otherwise a default that is still loading could overwrite the choice.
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
