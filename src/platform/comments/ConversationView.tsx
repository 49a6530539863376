import { useEffect, useLayoutEffect, useState } from 'react'
import { ActivityIndicator, StyleSheet } from 'react-native'
import { OpenWeb, OpenWebConversation } from 'react-native-openweb-sdk'
import type { ConversationViewProps } from './types'

const inBothModes = (color: string) => ({ lightColor: color, darkColor: color })

/** The SDK's conversation screen. It needs the app's main window: inside a `Modal`, it would crash the app. */
export function ConversationView({ conversation, end, colors }: ConversationViewProps) {
  const { isDark, background, brand } = colors
  const { postId, isReadOnly, ...article } = conversation
  useLayoutEffect(() => {
    const { customizations } = OpenWeb.manager
    customizations.setThemeEnforcement({ type: 'theme', theme: { type: isDark ? 'dark' : 'light' } })
    customizations.setCustomizedTheme({
      primaryBackgroundColor: inBothModes(background),
      brandColor: inBothModes(brand),
    })
  }, [isDark, background, brand])

  // No callback reports that the conversation has loaded, but its first analytics event does.
  const [isLoading, setIsLoading] = useState(true)
  useEffect(() => OpenWeb.manager.analytics.onAnalyticsEvent(() => setIsLoading(false)), [])

  return (
    <>
      {isLoading && <ActivityIndicator size="large" color={brand} style={StyleSheet.absoluteFill} />}
      <OpenWebConversation
        // The conversation keeps its initial colours, so remount it for new ones.
        key={background}
        testID="conversation"
        style={{ flex: 1 }}
        postId={postId}
        articleSettings={{
          articleInformationStrategy: { type: 'local', article },
          additionalSettings: { readOnlyMode: { type: isReadOnly ? 'enable' : 'server' } },
        }}
        onConversationDismissed={() => end()}
        onError={end}
      />
    </>
  )
}
