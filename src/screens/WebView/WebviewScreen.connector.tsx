import { StackActions } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { useAppNavigation, useAppRoute, type SCREENS, type WebviewScreenParams } from '@/navigation'
import { PageSpinner } from './PageSpinner'
import { WebviewScreen } from './WebviewScreen'

export function ConnectedWebviewScreen() {
  const route = useAppRoute<typeof SCREENS.WEB_VIEW>()
  const navigation = useAppNavigation()
  const { search, findInstead } = route.params
  const [isSearching, setIsSearching] = useState(Boolean(search))

  const openFound = async (searched: WebviewScreenParams['search']) => {
    const found = await searched
    // The reader may have gone on in the meantime.
    if (!found || !navigation.isFocused()) return false
    const [name, params] = found
    navigation.dispatch(StackActions.replace(name, params))
    return true
  }

  const openFirstFound = useEffectEvent(() => openFound(search))
  useEffect(() => void openFirstFound().then(setIsSearching), [])

  if (isSearching) return <PageSpinner />
  return <WebviewScreen route={route} openInstead={() => openFound(findInstead?.())} />
}
