import { useCallback, useEffect } from 'react'
import { getGroupValue, selectDefaultShowWeatherWidget } from '@/config'
import { useAppDispatch, useAppSelector } from '../hooks'
import {
  fetchOverrideWeatherWidgetDefault,
  saveOverrideWeatherWidgetDefault,
  selectShouldShowWeatherWidget,
  setShouldShowWeatherWidget,
} from '../settings'

/**
 * Whether the feed shows its weather card: by the reader's own choice once there is one, else by the
 * experiment's group, else by the remote default.
 */
export function useShouldShowWeatherWidget() {
  const dispatch = useAppDispatch()
  const shouldShowWeatherWidget = useAppSelector(selectShouldShowWeatherWidget)
  const defaultShow = useAppSelector(selectDefaultShowWeatherWidget)

  useEffect(() => {
    async function followDefault() {
      if (await fetchOverrideWeatherWidgetDefault()) return
      const group = await getGroupValue('weatherWidgetExperiment')
      // Asked again, as the reader may have chosen meanwhile.
      if (await fetchOverrideWeatherWidgetDefault()) return
      await dispatch(setShouldShowWeatherWidget(group ? group === 'true' : defaultShow))
    }
    followDefault().catch(() => {}) // The card stays as it was.
  }, [defaultShow, dispatch])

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
