import { View, type ViewProps } from 'react-native'

type CoveredProps = ViewProps & { isCovered: boolean }

/** View that other content can cover. While `isCovered` is true, keyboard and screen reader skip the view. */
export const Covered = ({ isCovered, ...view }: CoveredProps) => (
  <View importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'} {...view} />
)
