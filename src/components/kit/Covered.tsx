import { View, type ViewProps } from 'react-native'

type CoveredProps = ViewProps & { isCovered: boolean }

/** Content that something else can cover. While it is covered, keyboard and screen reader skip it. */
export const Covered = ({ isCovered, ...view }: CoveredProps) => (
  <View importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'} {...view} />
)
