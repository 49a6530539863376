import { Component } from 'react'
import { Animated, Platform } from 'react-native'
import { SnackBar, type SnackBarInstance } from './SnackBar'
import type { SnackBarTheme } from './SnackBar.styles'
import { enqueueSnackBar } from './snackBarQueue'

const SLIDE_DURATION = 350

type SnackBarManagerProps = {
  theme: SnackBarTheme
  /** Distance between the bar and the lower edge of the window. */
  bottomMargin: number
  snackBarHeight: number
  /** Milliseconds for which a bar with `shouldAutoDismiss` stays visible. */
  dismissDuration: number
}

type SnackBarManagerState = { snackBarInstance?: SnackBarInstance }

/** Shows the requested bars one after another. Each slides in from below the window, and out again. */
export class SnackBarManager extends Component<SnackBarManagerProps, SnackBarManagerState> {
  static defaultProps = { bottomMargin: 0, snackBarHeight: 72, dismissDuration: 2000 }

  override state: SnackBarManagerState = {}

  /** Requested bars. The first one is on the screen. */
  private queue: SnackBarInstance[] = []
  private isHeadLeaving = false
  private hideTimer?: ReturnType<typeof setTimeout>
  /** Height of the visible bar. A long message or a large font makes the bar taller. */
  private barHeight = this.props.snackBarHeight
  /** Vertical distance from the bar's place at the lower edge of the window. Positive values move the bar down. */
  private offset = new Animated.Value(this.props.snackBarHeight + this.props.bottomMargin)

  show(instance: SnackBarInstance) {
    const wasIdle = this.queue.length === 0
    this.queue = enqueueSnackBar(this.queue, instance, this.isHeadLeaving)
    if (wasIdle) this.displayHead()
    else if (this.queue[0] === instance) this.setState({ snackBarInstance: instance })
    else if (instance.isActionResult && this.queue[1] === instance) this.slideOut()
  }

  /** Hides the visible bar, or removes a waiting one from the queue. */
  hide(instance = this.queue[0]) {
    this.queue = this.queue.filter((bar, place) => place === 0 || bar !== instance)
    if (instance && instance === this.queue[0]) this.slideOut()
  }

  override componentDidUpdate({ bottomMargin }: SnackBarManagerProps) {
    const hasMoved = bottomMargin !== this.props.bottomMargin
    if (hasMoved && this.queue.length > 0 && !this.isHeadLeaving) this.slideTo(-this.props.bottomMargin)
  }

  override componentWillUnmount() {
    this.offset.stopAnimation()
    clearTimeout(this.hideTimer)
  }

  private displayHead() {
    const [snackBarInstance] = this.queue
    this.setState({ snackBarInstance })
    if (!snackBarInstance) return
    this.slideTo(-this.props.bottomMargin, () => {
      if (this.isHeadLeaving || !snackBarInstance.shouldAutoDismiss) return
      this.hideTimer = setTimeout(() => this.slideOut(), this.props.dismissDuration)
    })
  }

  private slideOut() {
    if (this.isHeadLeaving) return
    this.isHeadLeaving = true
    clearTimeout(this.hideTimer)
    this.slideTo(this.barHeight + this.props.bottomMargin, ({ finished }) => {
      if (!finished) return
      this.isHeadLeaving = false
      this.queue = this.queue.slice(1)
      this.displayHead()
    })
  }

  private slideTo(toValue: number, onEnd?: Animated.EndCallback) {
    // Browsers have no native driver.
    const useNativeDriver = Platform.OS === 'android'
    Animated.timing(this.offset, { toValue, duration: SLIDE_DURATION, useNativeDriver }).start(onEnd)
  }

  private close = () => {
    if (this.isHeadLeaving) return
    const closeCallback = this.state.snackBarInstance?.closeCallback
    // Hide the bar first, because the callback may retry a request that fails at once and shows the same bar again.
    this.slideOut()
    closeCallback?.()
  }

  override render() {
    const { snackBarInstance } = this.state
    if (!snackBarInstance) return null
    const { theme, snackBarHeight } = this.props
    return (
      <Animated.View
        testID="animatedView"
        pointerEvents="box-none"
        style={{ transform: [{ translateY: this.offset }] }}
        onLayout={({ nativeEvent }) => (this.barHeight = nativeEvent.layout.height)}
      >
        <SnackBar
          {...snackBarInstance}
          theme={theme}
          snackBarHeight={snackBarHeight}
          closeCallback={this.close}
        />
      </Animated.View>
    )
  }
}
