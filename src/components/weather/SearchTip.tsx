import { StyleSheet, Text, useWindowDimensions, View, type ViewProps } from 'react-native'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'
import { WeatherIcon } from './WeatherIcon'

/** In a narrower window, or with a larger font, the text needs more than two lines. */
const MIN_WIDTH_FOR_TWO_LINES = 360

type SearchTipProps = {
  show?: boolean
  text: string
  svgSrc: string
  theme: ApplicationTheme['weatherScreen']['toolTipTheme']
  onPressIn: () => void
}

/**
 * Bubble that points at the search field above it. A touch anywhere below the search field hides the bubble, as does the
 * mouse wheel.
 */
export function SearchTip({ show = false, text, svgSrc, theme, onPressIn }: SearchTipProps) {
  const { width, fontScale } = useWindowDimensions()
  if (!show) return null
  const wheelProps = { onWheel: onPressIn } as ViewProps
  return (
    <>
      <View
        testID="search-tip/touch-layer"
        style={styles.touchLayer}
        onStartShouldSetResponder={() => true}
        onResponderGrant={onPressIn}
        {...wheelProps}
      />
      <View style={[styles.bubble, theme.popupContainer]} testID="search-tip">
        <View style={[styles.pointer, theme.popupTriangle]} />
        <View style={styles.icon}>
          <WeatherIcon url={svgSrc} size={24} color={theme.popupText.color} />
        </View>
        <Text
          numberOfLines={width / fontScale < MIN_WIDTH_FOR_TWO_LINES ? undefined : 2}
          style={[styles.text, theme.popupText]}
        >
          {text}
        </Text>
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  touchLayer: { ...StyleSheet.absoluteFill, zIndex: 2 },
  bubble: {
    position: 'absolute',
    zIndex: 10,
    left: 16,
    right: 16,
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 4,
  },
  pointer: {
    position: 'absolute',
    top: -6,
    left: 20,
    width: 18,
    height: 18,
    transform: [{ rotate: '45deg' }],
  },
  icon: { width: 32, height: 32, padding: 4 },
  text: { flex: 1, fontSize: 13 },
})
