import { Component, type PropsWithChildren } from 'react'
import { ERRORS } from '@/lib/errors'
import { reportError } from '@/platform/crashReporter'
import { appUpdates } from '@/platform/updates'
import { FailedApp } from './FailedApp'

/** An app that cannot be drawn is reported, and the reader can start it afresh. */
export class RootErrorBoundary extends Component<PropsWithChildren, { hasFailed: boolean }> {
  override state = { hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  override componentDidCatch(error: unknown) {
    reportError(error, ERRORS.APP_LEVEL)
  }

  /** Where the app cannot be started anew, it is drawn anew. */
  private restart = () => {
    appUpdates.restart().catch(() => this.setState({ hasFailed: false }))
  }

  override render() {
    return this.state.hasFailed ? <FailedApp onRestart={this.restart} /> : this.props.children
  }
}
