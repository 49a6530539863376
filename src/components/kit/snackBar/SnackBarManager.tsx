import { Component } from 'react'
import { Animated, Platform } from 'react-native'
import { SnackBar, type SnackBarInstance } from './SnackBar'
import { SUCCESS_SNACK_BAR_HEIGHT, type SnackBarTheme } from './SnackBar.styles'
import { enqueueSnackBar } from './snackBarQueue'

const SLIDE_DURATION = 350

type SnackBarManagerProps = {
  theme: SnackBarTheme
  /** The distance in points between the bar and the window's lower edge. */
  bottomMargin: number
  snackBarHeight: number
  /** How long, in milliseconds, a bar that hides itself stays. */
  dismissDuration: number
  numberOfLines?: number
}

type SnackBarManagerState = { snackBarInstance?: SnackBarInstance }

/** Slides one bar after the other in from below the window and out again. */
export class SnackBarManager extends Component<SnackBarManagerProps, SnackBarManagerState> {
  static defaultProps = { bottomMargin: 0, snackBarHeight: 72, dismissDuration: 2000 }

  override state: SnackBarManagerState = {}

  /** The bars asked for, oldest first: the head is on screen. */
  private queue: SnackBarInstance[] = []
  private isHeadLeaving = false
  private hideTimer?: ReturnType<typeof setTimeout>
  /** How far the bar lies below its place at the window's lower edge. */
  private offset = new Animated.Value(this.props.snackBarHeight + this.props.bottomMargin)

  show(instance: SnackBarInstance) {
    const wasIdle = this.queue.length === 0
    this.queue = enqueueSnackBar(this.queue, instance, this.isHeadLeaving)
    if (wasIdle) this.displayHead()
  }

  /** Hides the bar on screen after a delay, which replaces that of an earlier call. */
  hide(delay: number) {
    if (this.queue.length === 0) return
    clearTimeout(this.hideTimer)
    this.hideTimer = setTimeout(this.slideOut, delay)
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
      if (snackBarInstance.shouldAutoDismiss) this.hide(this.props.dismissDuration)
    })
  }

  private slideOut = () => {
    const [head] = this.queue
    if (!head || this.isHeadLeaving) return
    this.isHeadLeaving = true
    this.slideTo(this.heightOf(head) + this.props.bottomMargin, ({ finished }) => {
      if (!finished) return
      clearTimeout(this.hideTimer)
      this.isHeadLeaving = false
      this.queue = this.queue.slice(1)
      this.displayHead()
    })
  }

  private slideTo(toValue: number, onEnd?: Animated.EndCallback) {
    // A browser has no native driver.
    const useNativeDriver = Platform.OS === 'android'
    Animated.timing(this.offset, { toValue, duration: SLIDE_DURATION, useNativeDriver }).start(onEnd)
  }

  private close = () => {
    if (this.isHeadLeaving) return
    const closeCallback = this.state.snackBarInstance?.closeCallback
    // Leaving first: what the callback tries again may fail at once and ask for the same bar.
    this.slideOut()
    closeCallback?.()
  }

  private heightOf({ isSuccessMessage }: SnackBarInstance) {
    return isSuccessMessage ? SUCCESS_SNACK_BAR_HEIGHT : this.props.snackBarHeight
  }

  override render() {
    const { snackBarInstance } = this.state
    if (!snackBarInstance) return null
    const { theme, snackBarHeight, numberOfLines } = this.props
    return (
      <Animated.View
        testID="animatedView"
        pointerEvents="box-none"
        style={{ height: this.heightOf(snackBarInstance), transform: [{ translateY: this.offset }] }}
      >
        <SnackBar
          {...snackBarInstance}
          theme={theme}
          snackBarHeight={snackBarHeight}
          numberOfLines={numberOfLines}
          closeCallback={this.close}
        />
      </Animated.View>
    )
  }
}
