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
import type { AppDispatch } from '../store'

/** Shows the news by default as the remote configuration says, until the reader has chosen. */
export const followShortsDefault = () => async (dispatch: AppDispatch) => {
  if (selectShortsToggleOverride()) return
  const byDefault = selectFfShortsToggleDefaultOn()
  if (!(await fetchOverrideShortsDefault())) await dispatch(setShortsEnabled(byDefault))
  // Without the switch nothing leads back from shorts that the reader chose: the list shows, until there is one again.
  else if (!byDefault && ld.hasServed() && !selectFfEnableShortsToggle())
    dispatch(setShortsEnabledImmediate(false))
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
