import { useMemo, type ReactNode } from 'react'
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context'

type CoveredEndProps = {
  /** In points: the phone's own bar, a drawer, a card. */
  height: number
  children: ReactNode
}

/** Tells the screens within, as their safe area, what lies over their lower end. Their content ends above it. */
export function CoveredEnd({ height, children }: CoveredEndProps) {
  const insets = useSafeAreaInsets()
  const within = useMemo(() => ({ ...insets, bottom: height }), [insets, height])
  return <SafeAreaInsetsContext value={within}>{children}</SafeAreaInsetsContext>
}
