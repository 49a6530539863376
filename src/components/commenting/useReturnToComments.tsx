import { useLayoutEffect } from 'react'
import { ExitButton } from '@/components/headers'
import { navigationRef, useAppNavigation, useAppRoute, type SCREENS } from '@/navigation'

/**
 * For a screen that a reader passes on the way to a comment: the conversation opens again when its header closes it.
 * The function that it gives does the same, unless the reader has left meanwhile.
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
