import { useMemo, type ReactNode } from 'react'
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context'

type BottomInsetProviderProps = {
  /**
   * Height of everything that covers the lower end of the screens, such as the system's navigation bar, a drawer or a
   * card.
   */
  height: number
  children: ReactNode
}

/**
 * Sets the bottom safe area inset of the screens inside to `height`, so that nothing covers the end of their content.
 */
export function BottomInsetProvider({ height, children }: BottomInsetProviderProps) {
  const insets = useSafeAreaInsets()
  const within = useMemo(() => ({ ...insets, bottom: height }), [insets, height])
  return <SafeAreaInsetsContext value={within}>{children}</SafeAreaInsetsContext>
}
