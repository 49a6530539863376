import { useIsFocused } from '@react-navigation/native'
import { useOnAppLeave, useShowOnce, usePrompt } from '@/components/kit/prompts'
import { fetchSearchTipShown, saveSearchTipShownInLocalStorage } from '@/data/weather'

/** Shows a one-time tip that the reader can search for other places. Only appears if there is a search field. */
export function useSearchTip(hasSearch: boolean) {
  const [isNeeded, dismissSearchTip] = useShowOnce(fetchSearchTipShown, saveSearchTipShownInLocalStorage)
  const showSearchTip = usePrompt('weatherSearch', useIsFocused() && hasSearch && isNeeded)
  useOnAppLeave(showSearchTip, dismissSearchTip)
  return { showSearchTip, dismissSearchTip }
}
