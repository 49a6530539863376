import { useMemo, type ReactNode } from 'react'
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context'

type CoveredEndProps = {
  /** Height of everything that covers the lower end, such as the system's navigation bar, a drawer or a card. */
  height: number
  children: ReactNode
}

/** Passes `height` to the screens inside as their bottom safe area inset, so that their content ends above it. */
export function BottomInsetProvider({ height, children }: CoveredEndProps) {
  const insets = useSafeAreaInsets()
  const within = useMemo(() => ({ ...insets, bottom: height }), [insets, height])
  return <SafeAreaInsetsContext value={within}>{children}</SafeAreaInsetsContext>
}
