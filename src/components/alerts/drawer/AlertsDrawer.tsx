import { useIsFocused } from '@react-navigation/native'
import { useCallback, useState, type ComponentProps } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSharedValue } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useDeviceInfo } from '@/components/kit/useDeviceInfo'
import { selectHideAlertsDrawer } from '@/data/alerts'
import { selectBottomTabBarHeight } from '@/data/app'
import { useAppSelector } from '@/data/hooks'
import { AlertCarousel } from './AlertCarousel'
import { DrawerSheet } from './DrawerSheet'
import { getDrawerHeights } from './getDrawerHeights'
import { useExpandedDrawer } from './useExpandedDrawer'
import { useDrawerAlerts } from './useDrawerAlerts'

type AlertsDrawerProps = {
  /** Places the drawer above the bottom tab bar instead of at the bottom of the screen. */
  avoidNavBar?: boolean
}

/** Minimum for `cardHeight`, and its initial value until the cards have been laid out. */
const MIN_CARD_HEIGHT = 150
/** Minimum height of the area above the expanded drawer. A tap on this area closes the drawer. */
const SPACE_ABOVE = 48

/** Drawer with the urgent alerts: a strip at the bottom of the screen that the reader drags up to read them. */
export function AlertsDrawer(props: AlertsDrawerProps) {
  const isHiddenOnTab = useAppSelector(selectHideAlertsDrawer)
  return props.avoidNavBar && isHiddenOnTab ? null : <ShownDrawer {...props} />
}

function ShownDrawer({ avoidNavBar = false }: AlertsDrawerProps) {
  const [isExpanded, setIsExpanded] = useState(false)
  const collapse = useCallback(() => setIsExpanded(false), [])
  const { alerts, dismiss } = useDrawerAlerts(isExpanded)
  if (isExpanded && alerts.length === 0) collapse()
  const isFocused = useIsFocused()
  useExpandedDrawer(isExpanded && isFocused, collapse)
  if (alerts.length === 0) return null

  return (
    <DrawerWithAlerts
      alerts={alerts}
      isExpanded={isExpanded}
      setIsExpanded={setIsExpanded}
      isFocused={isFocused}
      onDismiss={dismiss}
      avoidNavBar={avoidNavBar}
    />
  )
}

type DrawerWithAlertsProps = Pick<
  ComponentProps<typeof AlertCarousel>,
  'alerts' | 'isExpanded' | 'setIsExpanded' | 'isFocused' | 'onDismiss' | 'avoidNavBar'
>

/** Unmounts with the last alert, so that the height of earlier alerts doesn't affect later ones. */
function DrawerWithAlerts(props: DrawerWithAlertsProps) {
  const { isExpanded, setIsExpanded, avoidNavBar } = props
  /** 0 while the drawer is collapsed, 1 while it is expanded, and values in between while it moves. */
  const openness = useSharedValue(0)
  const isTouched = useSharedValue(false)
  const [areaHeight, setAreaHeight] = useState(useWindowDimensions().height)
  const [cardHeight, setCardHeight] = useState(MIN_CARD_HEIGHT)
  const handleCardLayout = useCallback(
    (height: number) => setCardHeight((tallest) => Math.max(tallest, height)),
    [],
  )
  const insets = useSafeAreaInsets()
  const tabBarHeight = useAppSelector(selectBottomTabBarHeight)
  const { isTablet } = useDeviceInfo()

  const bottom = avoidNavBar ? tabBarHeight : 0
  const inset = avoidNavBar ? 0 : insets.bottom
  const available = areaHeight - bottom - insets.top - SPACE_ABOVE
  const heights = getDrawerHeights({ isTablet, inset, cardHeight, available })

  return (
    <View
      style={styles.area}
      onLayout={({ nativeEvent }) => setAreaHeight(nativeEvent.layout.height)}
      testID="alerts-drawer"
    >
      <DrawerSheet
        openness={openness}
        isTouched={isTouched}
        bottom={bottom}
        heights={heights}
        isExpanded={isExpanded}
        setIsExpanded={setIsExpanded}
        // A card that is too long for the drawer scrolls, so a drag on the card must not move the drawer.
        onlyByHandle={isExpanded && cardHeight > heights.cardRoom}
      >
        <AlertCarousel
          {...props}
          openness={openness}
          isTouched={isTouched}
          heights={heights}
          onCardLayout={handleCardLayout}
        />
      </DrawerSheet>
    </View>
  )
}

const styles = StyleSheet.create({ area: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' } })
