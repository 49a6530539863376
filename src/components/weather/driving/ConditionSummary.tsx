/*
 * Shows a headline, put in capitals by its style, above a description. Both texts build their IDs
 * from `testID`, so `a` gives `a-headline` and `a-description`.
 */
import { Text, View } from 'react-native'

type ConditionSummaryProps = { headline: string; description: string; testID: string }

export const ConditionSummary = ({ headline, description, testID }: ConditionSummaryProps) => (
  <View testID={testID} className="w-full items-center gap-1">
    <Text testID={`${testID}-headline`} className="text-center text-xl font-black uppercase text-text">
      {headline}
    </Text>
    <Text testID={`${testID}-description`} className="text-center text-sm text-grey-1200 dark:text-grey-600">
      {description}
    </Text>
  </View>
)
