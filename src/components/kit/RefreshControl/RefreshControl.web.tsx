import { Children, cloneElement, useRef, type ReactElement } from 'react'
import {
  ActivityIndicator,
  StyleSheet,
  View,
  type RefreshControlProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { REFRESH_DISTANCE, usePullDown } from './usePullDown'

const SIZE = 40

/**
 * Pull to refresh for browsers, like on Android. A spinner moves down over the content with the finger, or with the
 * mouse wheel if it is turned at the top of the list. The spinner stays visible while `refreshing` is true.
 * React Native Web's `ScrollView` passes its scrolling element as `children`.
 */
export function RefreshControl({
  refreshing,
  onRefresh,
  colors,
  tintColor,
  progressBackgroundColor = '#FFF',
  progressViewOffset = 0,
  enabled = true,
  style,
  children,
}: RefreshControlProps) {
  const box = useRef<View>(null)
  const pulled = usePullDown(box, enabled && !refreshing, onRefresh)
  const distance = refreshing ? REFRESH_DISTANCE : pulled
  const scrollView = Children.only(children) as ReactElement<{ style?: StyleProp<ViewStyle> }>
  const spinner = {
    backgroundColor: progressBackgroundColor,
    opacity: Math.min(1, distance / REFRESH_DISTANCE),
    transform: [{ translateY: progressViewOffset + distance - SIZE }],
    visibility: distance === 0 ? 'hidden' : 'inherit',
  }

  return (
    <View ref={box} style={[styles.box, pickStyle(style, true)]}>
      {cloneElement(scrollView, { style: [styles.scrollView, pickStyle(scrollView.props.style, false)] })}
      <View testID="refresh-indicator" style={[styles.spinner, pulled === 0 && styles.released, spinner]}>
        <ActivityIndicator
          size={22}
          color={colors?.[0] ?? tintColor ?? '#000'}
          animating={refreshing}
          hidesWhenStopped={false}
          style={{ transform: [{ rotate: `${refreshing ? 0 : distance * 4}deg` }] }}
        />
      </View>
    </View>
  )
}

const PLACE =
  /^(margin|flex(Grow|Shrink|Basis)?$|alignSelf|(min|max)?(height|width)$|position|top|left|right|bottom)/i

/**
 * Splits the style of a scroll view. If `places` is true, returns position and size, for the box around the view. If
 * `places` is false, returns all other styles, for the scroll view itself.
 */
const pickStyle = (style: StyleProp<ViewStyle>, places: boolean): ViewStyle =>
  Object.fromEntries(
    Object.entries(StyleSheet.flatten(style) ?? {}).filter(([name]) => PLACE.test(name) === places),
  )

const styles = StyleSheet.create({
  box: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
  scrollView: {
    flexGrow: 1,
    flexShrink: 1,
    // Horizontal swipes belong to the section tabs around the list. If the browser handled them, it would report the
    // end of a swipe too late, and the next swipe would go in the wrong direction.
    touchAction: 'pan-y pinch-zoom',
  } as ViewStyle,
  spinner: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.3)',
    pointerEvents: 'none',
  },
  released: {
    transitionProperty: 'transform, opacity, visibility',
    transitionDuration: '200ms',
  } as ViewStyle,
})
