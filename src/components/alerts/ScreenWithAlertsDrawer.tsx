/*
 * Stacks the alerts drawer on top of a screen's content. The drawer comes last, so it is drawn
 * above the content, and the provider tells the content how much space to keep free at its bottom.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BottomInsetProvider } from '@/components/kit/BottomInsetProvider'
import { useAlerts } from '@/data/alerts'
import { ALERTS_HEIGHT } from './alertsHeight'
import { BelowAlerts } from './BelowAlerts'
import { AlertsDrawer } from './drawer/AlertsDrawer'

/** Adds a drawer of urgent alerts to a screen that covers the tabs and their drawer. */
export function ScreenWithAlertsDrawer({ children }: { children: ReactNode }) {
  const { isVisible } = useAlerts()
  const { bottom } = useSafeAreaInsets()
  // With a system inset of 34, the content keeps 34 + 76 = 110 free while `isVisible` is true, and
  // 34 otherwise.
  return (
    <View style={{ flex: 1 }}>
      <BelowAlerts>
        <BottomInsetProvider height={bottom + (isVisible ? ALERTS_HEIGHT : 0)}>
          {children}
        </BottomInsetProvider>
      </BelowAlerts>
      <AlertsDrawer />
    </View>
  )
}
