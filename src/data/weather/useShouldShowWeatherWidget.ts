import { useCallback } from 'react'
import { getGroupValue, selectDefaultShowWeatherWidget } from '@/config'
import { useAppDispatch, useAppSelector } from '../hooks'
import {
  fetchOverrideWeatherWidgetDefault,
  saveOverrideWeatherWidgetDefault,
  selectShouldShowWeatherWidget,
  setShouldShowWeatherWidget,
} from '../settings'
import type { AppDispatch } from '../store'

/**
 * Sets whether the feed shows its weather card, unless the reader has already chosen. The value comes from the
 * experiment, or from the remote configuration if no experiment is running.
 */
export const applyWeatherWidgetDefault = () => async (dispatch: AppDispatch) => {
  if (await fetchOverrideWeatherWidgetDefault()) return
  const group = await getGroupValue('weatherWidgetExperiment')
  // Check again, because the reader may have chosen while the group was loading.
  if (await fetchOverrideWeatherWidgetDefault()) return
  await dispatch(setShouldShowWeatherWidget(group ? group === 'true' : selectDefaultShowWeatherWidget()))
}

/** Whether the feed shows its weather card, and a function that saves the reader's choice. */
export function useShouldShowWeatherWidget() {
  const dispatch = useAppDispatch()
  const shouldShowWeatherWidget = useAppSelector(selectShouldShowWeatherWidget)

  /** Shows or hides the weather card after the choice has been stored. Rejects when it cannot be stored. */
  const update = useCallback(
    async (value: boolean) => {
      // First save that the reader has chosen. Otherwise a default that is still loading could overwrite the choice.
      await saveOverrideWeatherWidgetDefault(true)
      await dispatch(setShouldShowWeatherWidget(value)).unwrap()
    },
    [dispatch],
  )

  return { shouldShowWeatherWidget, update }
}
