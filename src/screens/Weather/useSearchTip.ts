import { useIsFocused } from '@react-navigation/native'
import { useLeftWithApp, useOnceEver, usePrompt } from '@/components/kit/prompts'
import { fetchSearchTipShown, saveSearchTipShownInLocalStorage } from '@/data/weather'

/** Tells once, where there is a search field, that other places can be looked up. */
export function useSearchTip(hasSearch: boolean) {
  const [isNeeded, dismissSearchTip] = useOnceEver(fetchSearchTipShown, saveSearchTipShownInLocalStorage)
  const showSearchTip = usePrompt('weatherSearch', useIsFocused() && hasSearch && isNeeded)
  useLeftWithApp(showSearchTip, dismissSearchTip)
  return { showSearchTip, dismissSearchTip }
}
