/*
 * Stacks one full-size background per alert and shows them through opacity alone. `position`
 * decides how visible each alert's background is, and `openness` how far its artwork replaces its
 * coloured strip. Both are shared values that are only read here, inside animated styles, so a
 * drag or an animation restyles the layers without rendering the components.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { memo } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import Animated, { clamp, useAnimatedStyle, type SharedValue } from 'react-native-reanimated'
import { BrakmontImage } from '@/components/kit/BrakmontImage'
import { useDeviceInfo } from '@/components/kit/useDeviceInfo'
import { AlertTypes } from '@/config'
import { getAlertArtwork } from './getAlertArtwork'
import { getLoopOffset } from './getLoopOffset'
import type { DrawerAlert } from './useDrawerAlerts'

type DrawerBackgroundProps = {
  alerts: DrawerAlert[]
  loopStart: number
  position: SharedValue<number>
  openness: SharedValue<number>
}

/** Backgrounds of all alerts, behind the cards. Neighbouring backgrounds cross-fade while the cards move. */
export const DrawerBackground = memo(function DrawerBackground({
  alerts,
  loopStart,
  ...motion
}: DrawerBackgroundProps) {
  // Pages are numbered from `loopStart`, on the same scale as `position`. With `loopStart` 2,
  // three alerts get the pages 2, 3 and 4, and at position 5 the first one is in front again.
  return (
    <View style={styles.behind}>
      {alerts.map(({ uuid, alertType, colors }, at) => (
        <AlertBackground
          key={uuid}
          type={alertType}
          color={colors.lightModeColor}
          page={loopStart + at}
          total={alerts.length}
          {...motion}
        />
      ))}
    </View>
  )
})

type AlertBackgroundProps = Omit<DrawerBackgroundProps, 'alerts' | 'loopStart'> & {
  type: AlertTypes
  color: string | undefined
  page: number
  total: number
}

const ELECTION_COLORS = ['#D1132C', '#1F6CD1'] as const
const LEFT = { x: 0, y: 0.5 }
const RIGHT = { x: 1, y: 0.5 }
/**
 * If the artwork fails to load, the drawer's dark surface stays visible. The default error handler would show the
 * station's icon.
 */
const ignoreError = () => {}

/** Background of an alert: the colour of its type in the collapsed drawer, its artwork in the expanded drawer. */
function AlertBackground({ type, color, page, total, position, openness }: AlertBackgroundProps) {
  const { isTablet, isLandscape } = useDeviceInfo()
  // The artwork spans the window, and its height follows from the ratio: 390 points at 2.86 make
  // about 136.
  const { width } = useWindowDimensions()
  const { uri, aspectRatio } = getAlertArtwork(type, isTablet, isLandscape)
  // At position 1.25 of three pages, page 1 has the offset -0.25 and the opacity 0.75, page 2 the
  // offset 0.75 and the opacity 0.25.
  const fade = useAnimatedStyle(() => ({
    opacity: 1 - Math.abs(getLoopOffset(page, position.get(), total)),
  }))
  // Dragging beyond either end takes `openness` slightly below 0 or above 1, so both opacities are
  // clamped.
  const whileCollapsed = useAnimatedStyle(() => ({ opacity: clamp(1 - openness.get(), 0, 1) }))
  const whileExpanded = useAnimatedStyle(() => ({ opacity: clamp(openness.get(), 0, 1) }))

  return (
    <Animated.View style={[styles.layer, fade]}>
      {!!uri && (
        <Animated.View style={whileExpanded}>
          <BrakmontImage uri={uri} onError={ignoreError} style={[styles.artwork, { width, aspectRatio }]} />
        </Animated.View>
      )}
      <Animated.View style={[styles.layer, whileCollapsed]}>
        {type === AlertTypes.ELECTIONS ? (
          <LinearGradient colors={ELECTION_COLORS} start={LEFT} end={RIGHT} style={styles.strip} />
        ) : (
          <View style={[styles.strip, { backgroundColor: color }]} />
        )}
      </Animated.View>
    </Animated.View>
  )
}

const TOP_CORNERS = { borderTopLeftRadius: 5, borderTopRightRadius: 5 }

const styles = StyleSheet.create({
  behind: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  layer: StyleSheet.absoluteFill,
  strip: { flex: 1, ...TOP_CORNERS },
  artwork: TOP_CORNERS,
})
