/*
 * Shows a web page, unless a search handed over in the route finds a screen of the app to open in
 * its place. `openFound` resolves to true after replacing this screen, which keeps the spinner up,
 * and to false if the page should be shown. A failed page can search again through `retrySearch`.
 */
import { StackActions } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { useIsScreenVisible } from '@/components/kit/useIsScreenVisible'
import { useAppNavigation, useAppRoute, type SCREENS, type WebviewScreenParams } from '@/navigation'
import { PageSpinner } from './PageSpinner'
import { WebviewScreen } from './WebviewScreen'

export function ConnectedWebviewScreen() {
  const route = useAppRoute<typeof SCREENS.WEB_VIEW>()
  const navigation = useAppNavigation()
  const { search, retrySearch } = route.params
  const [isSearching, setIsSearching] = useState(Boolean(search))
  const isInFront = useIsScreenVisible()

  const openFound = async (searched: WebviewScreenParams['search']) => {
    const found = await searched
    const { routes, key: target } = navigation.getState()
    // Do nothing if the reader has closed this screen during the search.
    if (!found || !routes.some(({ key }) => key === route.key)) return false
    const [name, params] = found
    // With the stack as `target`, React Navigation replaces this screen even if another one now
    // lies on top of it.
    navigation.dispatch({ ...StackActions.replace(name, params), target })
    return true
  }

  const openFirstFound = useEffectEvent(() => openFound(search))
  useEffect(() => void openFirstFound().then(setIsSearching), [])

  if (isSearching) return <PageSpinner />
  return <WebviewScreen route={route} isInFront={isInFront} openInstead={() => openFound(retrySearch?.())} />
}
