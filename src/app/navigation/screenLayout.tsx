import type { ReactElement } from 'react'
import { canGoBack, goBack } from '@/navigation'
import { ErrorBoundary } from '../ErrorBoundary'
import { FailureNotice } from '../FailureNotice'

/** Stands around each screen of a navigator: one that cannot be drawn leaves the others as they are. */
export const screenLayout = ({ children }: { children: ReactElement }) => (
  <ErrorBoundary
    renderFailure={(drawAgain) => (
      <FailureNotice
        message="This page cannot be shown."
        actions={[
          { title: 'Try again', onPress: drawAgain },
          ...(canGoBack() ? [{ title: 'Go back', onPress: goBack }] : []),
        ]}
      />
    )}
  >
    {children}
  </ErrorBoundary>
)
