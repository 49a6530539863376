import { useIsFocused } from '@react-navigation/native'
import { useShowOnce, usePrompt } from '@/components/kit/prompts'
import { fetchSearchTipShown, saveSearchTipShownInLocalStorage } from '@/data/weather'

/**
 * Shows a tip that the reader can search for other places, until the reader has dismissed it. Only appears if there is a
 * search field.
 */
export function useSearchTip(hasSearch: boolean) {
  const [isNeeded, dismissSearchTip] = useShowOnce(fetchSearchTipShown, saveSearchTipShownInLocalStorage)
  const showSearchTip = usePrompt('weatherSearch', useIsFocused() && hasSearch && isNeeded)
  return { showSearchTip, dismissSearchTip }
}
