import { memo, useMemo } from 'react'
import { ScrollView, Text, type StyleProp, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { SCREENS } from '@/navigation'
import { linkToNetworkSettings } from '@/platform/systemSettings'
import { Screens4, useAnalyticsScreenView } from '@/services/analytics'
import type { selectErrorScreenStrings } from '@/data/strings'
import { ChipsButton } from '../buttons'
import { RefreshControl } from '../RefreshControl'
import { generateErrorScreenStyles, type ErrorScreenTheme } from './ErrorScreen.styles'

export type ErrorScreenProps = {
  retryFunction?: () => void
  strings: ReturnType<typeof selectErrorScreenStrings>
  defaultTheme: ErrorScreenTheme
  /** Takes the place of `defaultTheme` as a whole. */
  theme?: ErrorScreenTheme
  testID?: string
  station: string
  containerStyle?: StyleProp<ViewStyle>
}

/** What a screen shows in place of its content when its first load has failed. */
export const ErrorScreen = memo(function ErrorScreen({
  retryFunction,
  strings,
  defaultTheme,
  theme = defaultTheme,
  testID,
  station,
  containerStyle,
}: ErrorScreenProps) {
  const styles = useMemo(() => generateErrorScreenStyles(theme), [theme])
  const { bottom } = useSafeAreaInsets()
  const retry = () => retryFunction?.()

  useAnalyticsScreenView(
    { screen_type: SCREENS.ERROR, station, screen_name: Screens4.error },
    { isOnce: true },
  )

  return (
    <ScrollView
      testID={testID}
      keyboardShouldPersistTaps="handled"
      refreshControl={<RefreshControl refreshing={false} onRefresh={retry} />}
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingBottom: 60 + bottom }, containerStyle]}
    >
      <Text style={styles.title}>{strings.title}</Text>
      <Text style={styles.header}>{strings.header}</Text>
      <Text style={styles.body}>{strings.body}</Text>
      <Text style={styles.retryDescription}>{strings.retryDescription}</Text>
      <ChipsButton
        testID="retry-button"
        title={strings.retryButton}
        onPress={retry}
        containerStyle={styles.retryButton}
        textStyle={styles.retryButtonText}
      />
      <Text style={styles.orText}>{strings.orText}</Text>
      <Text
        testID="link-settings-button"
        accessibilityRole="link"
        onPress={linkToNetworkSettings}
        style={styles.settingsLink}
      >
        {strings.checkSettingsButton}
      </Text>
    </ScrollView>
  )
})
