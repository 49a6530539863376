import { View, type ViewProps } from 'react-native'

type CoveredProps = ViewProps & { isCovered: boolean }

/** Lies under something that takes all touches: then keyboard and screen reader pass it over, too. */
export const Covered = ({ isCovered, ...view }: CoveredProps) => (
  <View importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'} {...view} />
)
