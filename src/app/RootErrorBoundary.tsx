import { Component, type PropsWithChildren } from 'react'
import { ERRORS } from '@/lib/errors'
import { reportError } from '@/platform/crashReporter'

/** An app that cannot be drawn is reported, and leaves the screen empty. */
export class RootErrorBoundary extends Component<PropsWithChildren, { hasFailed: boolean }> {
  override state = { hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  override componentDidCatch(error: unknown) {
    reportError(error, ERRORS.APP_LEVEL)
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children
  }
}
