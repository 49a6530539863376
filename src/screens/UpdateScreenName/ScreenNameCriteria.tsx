/*
 * Draws a heading, the current error if there is one, and a line for each criterion with a tick or
 * a bullet. The marks come from `checkScreenName`, which also enables the form's button, while the
 * error is handed in by the screen and does not affect them.
 */
import { Text, View } from 'react-native'
import { checkScreenName } from './checkScreenName'
import type { ScreenNameStyles } from './UpdateScreenNameScreen.styles'

type ScreenNameCriteriaProps = { name: string; error?: string; styles: ScreenNameStyles }

/** Lists the criteria for a screen name. While the reader types, marks those that the name meets. */
export function ScreenNameCriteria({ name, error, styles }: ScreenNameCriteriaProps) {
  // An empty name meets neither criterion, so both begin with bullets. "ab.1" has 4 characters and
  // ticks only the second.
  const { hasMinimumLength, matchesPattern } = checkScreenName(name)
  const criteria = [
    { text: '5 characters or more', isFulfilled: hasMinimumLength },
    { text: 'Only alphanumeric (A-Z, 0-9), and periods (.)', isFulfilled: matchesPattern },
  ]
  return (
    <View style={styles.criteria}>
      <Text style={styles.criterion}>Screen name criteria</Text>
      {!!error && (
        <Text
          accessibilityRole="alert"
          accessibilityLiveRegion="polite"
          style={[styles.criterion, styles.error]}
        >
          {`✗ ${error}`}
        </Text>
      )}
      {criteria.map(({ text, isFulfilled }) => (
        <Text key={text} style={styles.criterion}>
          {isFulfilled ? <Text style={styles.fulfilled}>✓</Text> : '•'}
          {` ${text}`}
        </Text>
      ))}
    </View>
  )
}
