import { useIsFocused } from '@react-navigation/native'
import { useLeftWithApp, useOnceEver, usePrompt } from '@/components/kit/prompts'
import { fetchSearchTipShown, saveSearchTipShownInLocalStorage } from '@/data/weather'

/** Shows a tip, only once, that the search field finds the weather of other places. */
export function useSearchTip(hasSearch: boolean) {
  const [isNeeded, dismissSearchTip] = useOnceEver(fetchSearchTipShown, saveSearchTipShownInLocalStorage)
  const showSearchTip = usePrompt('weatherSearch', useIsFocused() && hasSearch && isNeeded)
  useLeftWithApp(showSearchTip, dismissSearchTip)
  return { showSearchTip, dismissSearchTip }
}
