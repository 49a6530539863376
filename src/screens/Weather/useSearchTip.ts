import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { usePrompt } from '@/components/kit/prompts'
import { fetchSearchTipShown, saveSearchTipShownInLocalStorage } from '@/data/weather'

/** Tells once, where there is a search field, that other places can be looked up. */
export function useSearchTip(hasSearch: boolean) {
  const [isNeeded, setIsNeeded] = useState(false)
  useEffect(() => {
    fetchSearchTipShown().then(
      (wasShown) => setIsNeeded(!wasShown),
      () => {},
    )
  }, [])

  const showSearchTip = usePrompt('weatherSearch', useIsFocused() && hasSearch && isNeeded)
  const dismissSearchTip = () =>
    saveSearchTipShownInLocalStorage(true).then(
      () => setIsNeeded(false),
      () => {}, // The next touch tries again.
    )
  return { showSearchTip, dismissSearchTip }
}
