import { StackActions } from '@react-navigation/native'
import { useAppNavigation, useAppRoute, type SCREENS } from '@/navigation'
import { WebviewScreen } from './WebviewScreen'

export function ConnectedWebviewScreen() {
  const route = useAppRoute<typeof SCREENS.WEB_VIEW>()
  const navigation = useAppNavigation()

  const openInstead = async () => {
    const found = await route.params.findInstead?.()
    // The reader may have gone on in the meantime.
    if (!found || !navigation.isFocused()) return false
    const [name, params] = found
    navigation.dispatch(StackActions.replace(name, params))
    return true
  }

  return <WebviewScreen route={route} openInstead={openInstead} />
}
