import type { PropsWithChildren } from 'react'
import { appUpdates } from '@/platform/updates'
import { ErrorBoundary } from './ErrorBoundary'
import { FailureNotice } from './FailureNotice'

/** The reader can start an app afresh that cannot be drawn. */
export const RootErrorBoundary = ({ children }: PropsWithChildren) => (
  <ErrorBoundary
    renderFailure={(drawAgain) => (
      <FailureNotice
        message="Start the app again to see the news."
        // Where the app cannot be started anew, it is drawn anew.
        actions={[{ title: 'Start again', onPress: () => void appUpdates.restart().catch(drawAgain) }]}
      />
    )}
  >
    {children}
  </ErrorBoundary>
)
