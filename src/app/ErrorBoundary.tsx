/*
 * When a child throws while rendering, React calls `getDerivedStateFromError`, which makes
 * `render` choose the replacement, and then `componentDidCatch`, which reports the error.
 */
import { Component, type PropsWithChildren, type ReactNode } from 'react'
import { ERRORS } from '@/lib/errors'
import { reportError } from '@/platform/crashReporter'

type ErrorBoundaryProps = PropsWithChildren<{ renderFailure: (renderAgain: () => void) => ReactNode }>

/** Catches and reports render errors of its children, and renders `renderFailure` in their place. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  override componentDidCatch(error: unknown) {
    reportError(error, ERRORS.APP_LEVEL)
  }

  /**
   * An arrow function keeps `this` when it is passed on as a callback. Children that throw again
   * lead back to the replacement.
   */
  private renderAgain = () => this.setState({ hasFailed: false })

  override render() {
    return this.state.hasFailed ? this.props.renderFailure(this.renderAgain) : this.props.children
  }
}
