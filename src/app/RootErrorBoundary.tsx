import type { PropsWithChildren } from 'react'
import { appUpdates } from '@/platform/updates'
import { ErrorBoundary } from './ErrorBoundary'
import { FailureNotice } from './FailureNotice'

/** Lets the reader restart the app when the whole app fails to render. */
export const RootErrorBoundary = ({ children }: PropsWithChildren) => (
  <ErrorBoundary
    renderFailure={(renderAgain) => (
      <FailureNotice
        message="Start the app again to see the news."
        // If the app cannot restart, render it again.
        actions={[{ title: 'Start again', onPress: () => void appUpdates.restart().catch(renderAgain) }]}
      />
    )}
  >
    {children}
  </ErrorBoundary>
)
