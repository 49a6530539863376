import { useLayoutEffect } from 'react'
import { ExitButton } from '@/components/headers'
import { navigationRef, useAppNavigation, useAppRoute, type SCREENS } from '@/navigation'

/**
 * For a screen that the reader has to complete before commenting. The close button in its header reopens the
 * conversation. Returns a function that also closes the screen and reopens the conversation, unless the reader has
 * left.
 */
export function useReturnToComments() {
  const navigation = useAppNavigation()
  const { openConversationView } = useAppRoute<typeof SCREENS.OPENWEB_TC>().params

  useLayoutEffect(() => {
    const headerRight = () => <ExitButton navigation={navigationRef} onClosed={openConversationView} />
    navigation.setOptions({ headerRight })
  }, [navigation, openConversationView])

  return () => {
    if (!navigation.isFocused()) return
    navigation.goBack()
    openConversationView()
  }
}
