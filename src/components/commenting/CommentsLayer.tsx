/*
 * Connects the open conversation to a layer with the app's colors and insets. The outer component
 * renders the inner one only while a conversation is open, so the inner hooks don't run before
 * that. The layer's back action and the conversation view share the same `end` callback.
 */
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useAppSelector } from '@/data/hooks'
import { selectNavigatorThemeConfig, useDarkmode } from '@/data/theme'
import { ConversationView, useOpenConversation, type OpenConversation } from '@/platform/comments'
import { AppLayer } from '../kit/appLayer'

function Conversation({ conversation, end }: OpenConversation) {
  // Applied as padding, so the background color also fills the strips at the top and bottom edges.
  const { top: paddingTop, bottom: paddingBottom } = useSafeAreaInsets()
  const { backgroundColor, tintColor } = useAppSelector(selectNavigatorThemeConfig)
  const isDark = useDarkmode()

  return (
    <AppLayer isOpen onBack={end}>
      <View style={{ flex: 1, backgroundColor, paddingTop, paddingBottom }}>
        <ConversationView
          conversation={conversation}
          end={end}
          colors={{ isDark, background: backgroundColor, brand: tintColor }}
        />
      </View>
    </AppLayer>
  )
}

/** Shows the open conversation about a story above the whole app. */
export function CommentsLayer() {
  const open = useOpenConversation()
  return open && <Conversation {...open} />
}
