import { useEffect, useState } from 'react'
import {
  ScrollView,
  StyleSheet,
  Text,
  TouchableOpacity,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import Animated from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { CacheableSvgImage } from '@/components/kit/fileCache'
import { selectNotificationsIcon, selectPropertyConfigId } from '@/config'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { setIsEnabled, setOptInCardDismissed } from '@/data/notifications'
import { selectNotificationsOptinInCardStrings } from '@/data/strings'
import { selectOptInCardTheme } from '@/data/theme'
import { linkToNotificationSettings } from '@/platform/systemSettings'
import { getAnalytics4, PushPermissionEvents4, Screens4 } from '@/services/analytics'
import { useShouldShowOptInCard } from './useShouldShowOptInCard'

/** Distance between the card and the lower edge of its screen. */
export const OptInCardOffset = { DEFAULT: 16, NAV_BAR: 91 } as const

type OptInCardProps = {
  offset?: number
  /** Receives the height of the card and its margin, and 0 when the card disappears. */
  onHeight?: (height: number) => void
  /** Set this for a card that is part of the content. Without a style, the card floats above the content. */
  style?: StyleProp<ViewStyle>
}

const FADE_MS = 300
const fade = { transitionProperty: 'opacity', transitionDuration: FADE_MS } as const

/** Asks the reader to turn on notifications. Only shown to readers who have declined them. */
export const NotificationsOptInCard = (props: OptInCardProps) =>
  useShouldShowOptInCard() && <OptInCard {...props} />

function OptInCard({ offset = OptInCardOffset.DEFAULT, onHeight, style }: OptInCardProps) {
  const dispatch = useAppDispatch()
  const { popUpBackgroundColor, popupTexColor: color } = useAppSelector(selectOptInCardTheme)
  const strings = useAppSelector(selectNotificationsOptinInCardStrings)
  const iconUrl = useAppSelector(selectNotificationsIcon)
  const inset = useSafeAreaInsets()
  const hasLargeText = useWindowDimensions().fontScale > 1
  const [isLeaving, setIsLeaving] = useState(false)
  // With a large font, the card may not fit on the screen. `top` limits its height, so that its content scrolls.
  const place = { top: hasLargeText ? inset.top + 16 : undefined, bottom: offset + inset.bottom }

  useEffect(() => () => onHeight?.(0), [onHeight])

  const dismiss = () => {
    setIsLeaving(true)
    // If the dismissal can't be stored, the card stays hidden until it is mounted again.
    setTimeout(() => dispatch(setOptInCardDismissed(true)).catch(() => {}), FADE_MS)
  }
  /**
   * Turns on notifications in the app's settings, and opens the system settings, because the system may not show its
   * permission prompt a second time. The push service stays off until the reader returns, because it could show this
   * prompt over the system settings.
   */
  const enable = () => {
    // If this can't be stored, the reader can still turn on the switch in the app's settings.
    dispatch(setIsEnabled(true)).catch(() => {})
    void getAnalytics4().logEvent(
      PushPermissionEvents4.allow,
      { station: selectPropertyConfigId() },
      { content_type: Screens4.pushPermissionAppPrompt },
    )
    linkToNotificationSettings()
  }

  return (
    <View style={style ? [styles.inContent, style] : [styles.place, place]}>
      <Animated.View
        style={[styles.card, fade, { backgroundColor: popUpBackgroundColor }, isLeaving && styles.leaving]}
        testID="opt-in-card"
        onLayout={({ nativeEvent }) => onHeight?.(OptInCardOffset.DEFAULT + nativeEvent.layout.height)}
      >
        <ScrollView style={styles.scroller} contentContainerStyle={styles.content} persistentScrollbar>
          <View style={styles.invitation}>
            <CacheableSvgImage url={iconUrl} style={{ width: 24, height: 24, color }} />
            <Text numberOfLines={hasLargeText ? undefined : 3} style={[styles.text, { color }]}>
              {strings.descriptionText}
            </Text>
          </View>
          <View style={styles.buttons}>
            <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={dismiss}>
              <Text style={[styles.label, { color }]}>{strings.dismissText}</Text>
            </TouchableOpacity>
            <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={enable}>
              <Text style={[styles.label, { color }]}>{strings.enableText}</Text>
            </TouchableOpacity>
          </View>
        </ScrollView>
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  /** Box that contains the card at its lower end. The card is never taller than this box. */
  place: { position: 'absolute', left: 16, right: 16, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  inContent: { marginHorizontal: 16 },
  card: { flexShrink: 1, borderRadius: 12, boxShadow: '0 2px 8px rgba(0, 0, 0, 0.25)' },
  leaving: { opacity: 0, pointerEvents: 'none' },
  scroller: { flexGrow: 0 },
  content: { padding: 16, gap: 16 },
  invitation: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1, fontSize: 14, lineHeight: 19 },
  // With a large font, the buttons may not fit on one line, so let them wrap.
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', rowGap: 16, columnGap: 28 },
  label: { fontSize: 14, fontWeight: '700' },
})
