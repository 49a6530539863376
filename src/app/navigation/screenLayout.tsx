import type { ReactElement } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BottomInsetProvider } from '@/components/kit/BottomInsetProvider'
import { canGoBack, goBack } from '@/navigation'
import { ErrorBoundary } from '../ErrorBoundary'
import { FailureNotice } from '../FailureNotice'

type Layout = { children: ReactElement }

/**
 * Wraps each screen of a navigator in an error boundary, so that a screen that fails to render does not affect others.
 */
export const screenLayout = ({ children }: Layout) => (
  <ErrorBoundary
    renderFailure={(renderAgain) => (
      <FailureNotice
        message="This page cannot be shown."
        actions={[
          { title: 'Try again', onPress: renderAgain },
          ...(canGoBack() ? [{ title: 'Go back', onPress: goBack }] : []),
        ]}
      />
    )}
  >
    {children}
  </ErrorBoundary>
)

function AboveSystemBar({ children }: Layout) {
  const { bottom: paddingBottom } = useSafeAreaInsets()
  return (
    <View style={{ flex: 1, paddingBottom }}>
      <BottomInsetProvider height={0}>{children}</BottomInsetProvider>
    </View>
  )
}

/** Layout for screens that end above the system's navigation bar. */
export const layoutAboveSystemBar = ({ children }: Layout) =>
  screenLayout({ children: <AboveSystemBar>{children}</AboveSystemBar> })
