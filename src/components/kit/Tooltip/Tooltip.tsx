/*
 * Renders a bubble in two passes. The first render has height 0 and is transparent; onLayout then
 * reports the real height, and the next render computes the final position from it. The position
 * functions work in window coordinates, whereas absolute children are placed relative to their
 * parent, so the layer's own window position is measured and subtracted from both the bubble and
 * the arrow.
 */
import { useLayoutEffect, useRef, useState, type ComponentProps } from 'react'
import {
  StyleSheet,
  Text,
  TouchableOpacity,
  useWindowDimensions,
  View,
  type ColorValue,
  type ViewProps,
} from 'react-native'
import { useAppSelector } from '@/data/hooks'
import { selectTooltipTheme } from '@/data/theme'
import { CacheableSvgImage } from '../fileCache'
import { IonIcon } from '../icons'
import {
  ARROW_CONSTANTS,
  getArrowPosition,
  getContainerPosition,
  type ArrowDirection,
} from './tooltipPosition'

const ICON_SIZE = 24

type TooltipProps = Omit<ViewProps, 'children'> & {
  description?: string
  /** URL of an SVG icon. Overrides `iconName`. */
  iconUri?: string
  iconName?: ComponentProps<typeof IonIcon>['name']
  iconColor?: ColorValue
  /** Point in the window beside which the bubble appears. */
  position?: { x: number; y: number }
  /** Side of the bubble that has the arrow. */
  arrowDirection?: ArrowDirection
  /**
   * Distance in pixels along the edge, counted from the arrow's first allowed place, 8 from the
   * left or upper corner. Values that would push the arrow past either end are limited.
   */
  arrowOffset?: number
  /**
   * Upper limit only: in a window 320 wide, the bubble is at most 288 wide.
   */
  maxWidth?: number
  onDismiss?: () => void
  /**
   * Has no effect without onDismiss, since the button needs both.
   */
  showDismissButton?: boolean
  dismissText?: string
}

/** Bubble with an arrow, shown beside a point in the window. The bubble stays inside the window. */
export function Tooltip({
  description,
  iconUri,
  iconName,
  iconColor,
  position = { x: 0, y: 0 },
  arrowDirection = 'bottom',
  arrowOffset = 0,
  maxWidth = 300,
  onDismiss,
  showDismissButton = true,
  dismissText = 'Got it',
  testID,
  accessibilityLabel,
  ...layerProps
}: TooltipProps) {
  const { backgroundColor, textColor } = useAppSelector(selectTooltipTheme)
  const window = useWindowDimensions()
  const [height, setHeight] = useState(0)
  const layer = useRef<View>(null)
  /** Position of the layer in the window. The bubble and the arrow are positioned relative to the layer. */
  const [origin, setOrigin] = useState({ x: 0, y: 0 })
  // Measures again when something that may move the layer changes. The dependencies are numbers,
  // not the position object, because the default position is a new object on each render. With the
  // object as a dependency, each setOrigin would render again and start another measurement.
  useLayoutEffect(() => {
    layer.current?.measureInWindow((x, y) => setOrigin({ x, y }))
  }, [position.x, position.y, height, window.width, window.height])

  const { left, top, width } = getContainerPosition(position, arrowDirection, maxWidth, height, window)
  const arrow = getArrowPosition({ left, top, width, height }, arrowDirection, arrowOffset)
  const color = iconColor ?? textColor

  // Turning collapsable off keeps the layer as a native view on Android, which measureInWindow
  // needs. The test ID and the accessibility label go to the bubble, while the remaining view
  // props go to the layer.
  return (
    <View
      {...layerProps}
      ref={layer}
      collapsable={false}
      style={[styles.layer, height === 0 && styles.unmeasured, layerProps.style]}
    >
      <View
        style={[
          styles.arrow,
          {
            left: arrow.left - origin.x,
            top: arrow.top - origin.y,
            transform: [{ rotate: arrow.rotation }],
            borderBottomColor: backgroundColor,
          },
        ]}
      />
      <View
        testID={testID}
        accessibilityLabel={accessibilityLabel}
        style={[styles.bubble, { left: left - origin.x, top: top - origin.y, width, backgroundColor }]}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        <View style={styles.row}>
          {iconUri ? (
            <CacheableSvgImage
              key={iconUri}
              url={iconUri}
              style={{ width: ICON_SIZE, height: ICON_SIZE, color }}
            />
          ) : (
            iconName && <IonIcon name={iconName} size={ICON_SIZE} color={color} />
          )}
          {!!description && <Text style={[styles.description, { color: textColor }]}>{description}</Text>}
        </View>
        {showDismissButton && onDismiss && (
          <TouchableOpacity
            activeOpacity={0.6}
            accessibilityRole="button"
            style={styles.dismiss}
            hitSlop={12}
            onPress={onDismiss}
          >
            <Text style={[styles.dismissText, { color: textColor }]}>{dismissText}</Text>
          </TouchableOpacity>
        )}
      </View>
    </View>
  )
}

const { ARROW_SIZE, ARROW_HEIGHT, ARROW_WIDTH } = ARROW_CONSTANTS

/**
 * The arrow is a triangle made of borders: the left and right ones, 8 each, use up the width of
 * 16, and the bottom one fills the lower 8 of the height. The view is square, so rotating it about
 * its centre keeps the triangle's base against the bubble on each side.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', zIndex: 1000 },
  /** Hides the bubble until its height, and so its position, is known. Otherwise the bubble would jump. */
  unmeasured: { opacity: 0 },
  arrow: {
    position: 'absolute',
    width: ARROW_WIDTH,
    height: ARROW_HEIGHT,
    borderLeftWidth: ARROW_SIZE / 2,
    borderRightWidth: ARROW_SIZE / 2,
    borderBottomWidth: ARROW_SIZE / 2,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    backgroundColor: 'transparent',
  },
  bubble: { position: 'absolute', gap: 8, paddingVertical: 12, paddingHorizontal: 16, borderRadius: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  description: { flexShrink: 1, fontSize: 14, lineHeight: 20 },
  dismiss: { alignSelf: 'flex-end' },
  dismissText: { fontSize: 14, lineHeight: 20, fontWeight: '600' },
})
