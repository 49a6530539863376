import { selectTaboolaParamsList } from '@/config'
import { selectDebugTaboolaParamsList, selectShouldOverrideTaboola } from '@/data/debug'
import { useAppSelector } from '@/data/hooks'

/** The rows of the page, or those that a developer put together. */
export function useTaboolaWallParams(section?: string) {
  const isOverridden = useAppSelector(selectShouldOverrideTaboola)
  const debugParams = useAppSelector(selectDebugTaboolaParamsList)
  const params = useAppSelector(() => selectTaboolaParamsList(section))
  return { taboolaParamsList: isOverridden ? debugParams : params }
}
