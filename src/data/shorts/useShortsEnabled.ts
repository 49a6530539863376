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
 * Whether the story shorts are on, but the reader has no button to turn them off. This happens when the station removes
 * the button, and the story shorts are no longer the default.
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
  // If the station has removed the button that turns the shorts off, turn them off here. Change only the store, so that
  // the reader's stored choice applies again when the button returns.
  if (selectIsLockedInShorts(getState())) dispatch(setShortsEnabledImmediate(false))
}

/** Whether the news is shown as story shorts, and a function that saves the reader's choice. */
export function useShortsEnabled() {
  const dispatch = useAppDispatch()
  const shortsEnabled = useAppSelector(selectShortsEnabled)

  /** Shows the chosen view immediately. If the choice cannot be stored, changes the view back and rejects. */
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
