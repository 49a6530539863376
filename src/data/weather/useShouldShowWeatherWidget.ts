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

/** Shows the feed's weather card by the experiment's group, else by the remote default, until the reader has chosen. */
export const followWeatherWidgetDefault = () => async (dispatch: AppDispatch) => {
  if (await fetchOverrideWeatherWidgetDefault()) return
  const group = await getGroupValue('weatherWidgetExperiment')
  // Asked again, as the reader may have chosen meanwhile.
  if (await fetchOverrideWeatherWidgetDefault()) return
  await dispatch(setShouldShowWeatherWidget(group ? group === 'true' : selectDefaultShowWeatherWidget()))
}

/** Whether the feed shows its weather card, and the reader's own choice. */
export function useShouldShowWeatherWidget() {
  const dispatch = useAppDispatch()
  const shouldShowWeatherWidget = useAppSelector(selectShouldShowWeatherWidget)

  /** Rejects when the choice cannot be stored; the card stays as it was. */
  const update = useCallback(
    async (value: boolean) => {
      // Marked first, or a default on its way could still undo the choice.
      await saveOverrideWeatherWidgetDefault(true)
      await dispatch(setShouldShowWeatherWidget(value)).unwrap()
    },
    [dispatch],
  )

  return { shouldShowWeatherWidget, update }
}
