import type { ViewProps } from 'react-native'
import { Covered } from '@/components/kit/Covered'
import { selectIsExpandedAlerts } from '@/data/alerts'
import { useAppSelector } from '@/data/hooks'

/** The screen on which the drawer of urgent alerts stands. */
export const BelowAlerts = ({ style, ...view }: ViewProps) => (
  <Covered isCovered={useAppSelector(selectIsExpandedAlerts)} style={[{ flex: 1 }, style]} {...view} />
)
