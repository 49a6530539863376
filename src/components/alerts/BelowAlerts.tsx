import type { ViewProps } from 'react-native'
import { Covered } from '@/components/kit/Covered'
import { selectIsExpandedAlerts } from '@/data/alerts'
import { useAppSelector } from '@/data/hooks'

/** Wraps the screen below the alerts drawer. While the drawer is open, keyboard and screen reader skip the screen. */
export const BelowAlerts = ({ style, ...view }: ViewProps) => (
  <Covered isCovered={useAppSelector(selectIsExpandedAlerts)} style={[{ flex: 1 }, style]} {...view} />
)
