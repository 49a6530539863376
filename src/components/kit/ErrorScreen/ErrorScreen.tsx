/*
 * Shows the message for a failed load, with two ways to retry: the button and pulling down both
 * call `retryFunction`. `isGone` switches the message and drops the default link. On mount,
 * `useIsFirstOfVisit` decides whether this error is reported to analytics, so an error that
 * returns after a failed retry is not reported again.
 */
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
import { useIsFirstOfVisit } from './useIsFirstOfVisit'

export type ErrorScreenProps = {
  /**
   * If omitted, the retry button still appears, but pressing it does nothing.
   */
  retryFunction?: () => void
  strings: ReturnType<typeof selectErrorScreenStrings>
  defaultTheme: ErrorScreenTheme
  /** Replaces `defaultTheme` completely. The two are not merged. */
  theme?: ErrorScreenTheme
  testID?: string
  station: string
  containerStyle?: StyleProp<ViewStyle>
  /**
   * Whether the content no longer exists on the server. If so, the screen shows a different message, and no link to the
   * network settings.
   */
  isGone?: boolean
  /** Alternative to the retry button. Defaults to a link to the network settings. */
  link?: { text: string; onPress: () => void; testID: string }
}

/** Replaces the content of a screen whose first load has failed. */
export const ErrorScreen = memo(function ErrorScreen({
  retryFunction,
  strings,
  defaultTheme,
  theme = defaultTheme,
  testID,
  station,
  containerStyle,
  isGone = false,
  link = isGone
    ? undefined
    : { text: strings.checkSettingsButton, onPress: linkToNetworkSettings, testID: 'link-settings-button' },
}: ErrorScreenProps) {
  // The styles are rebuilt only when the theme object changes, so a caller should pass a stable
  // object.
  const styles = useMemo(() => generateErrorScreenStyles(theme), [theme])
  const { bottom } = useSafeAreaInsets()
  const retry = () => retryFunction?.()
  // Only the title, header, body and retry description depend on `isGone`. The button texts come
  // from `strings` in both cases.
  const texts = isGone ? strings.gone : strings

  // Hooks must run on every render, so a repeated error passes undefined instead of skipping the
  // call.
  const isFirst = useIsFirstOfVisit()
  useAnalyticsScreenView(
    isFirst ? { screen_type: SCREENS.ERROR, station, screen_name: Screens4.error } : undefined,
    { isOnce: true },
  )

  // `isGone` only affects the default link, so a `link` from the caller is shown even then. The
  // bottom padding adds the safe area: an inset of 34 gives 94, unless `containerStyle` overrides
  // it.
  return (
    <ScrollView
      testID={testID}
      keyboardShouldPersistTaps="handled"
      refreshControl={<RefreshControl refreshing={false} onRefresh={retry} />}
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingBottom: 60 + bottom }, containerStyle]}
    >
      <Text style={styles.title}>{texts.title}</Text>
      <Text style={styles.header}>{texts.header}</Text>
      <Text style={styles.body}>{texts.body}</Text>
      <Text style={styles.retryDescription}>{texts.retryDescription}</Text>
      <ChipsButton
        testID="retry-button"
        title={strings.retryButton}
        onPress={retry}
        containerStyle={styles.retryButton}
        textStyle={styles.retryButtonText}
      />
      {link && (
        <>
          <Text style={styles.orText}>{strings.orText}</Text>
          <Text
            testID={link.testID}
            accessibilityRole="link"
            onPress={link.onPress}
            style={styles.settingsLink}
          >
            {link.text}
          </Text>
        </>
      )}
    </ScrollView>
  )
})
