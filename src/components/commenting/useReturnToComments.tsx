import { useLayoutEffect } from 'react'
import { ExitButton } from '@/components/headers'
import { navigationRef, useAppNavigation, useAppRoute, type SCREENS } from '@/navigation'

/**
 * For a screen that the reader has to complete before commenting. Adds a close button that reopens the comments.
 * Call the returned function when the reader has completed the screen. It closes the screen and reopens the comments,
 * unless the reader has already left the screen.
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
