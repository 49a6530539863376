/*
 * Renders one alert as an image beside a column with the title and, if there is one, a secondary
 * link. The colors and the fallback logo come from the store, while `getGeneralAlertLinks` derives
 * the link data and both press handlers from the alert. The image and the title share one handler,
 * and the secondary link has its own.
 */
import { memo, useMemo } from 'react'
import { Text, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native'
import { BrakmontImage } from '@/components/kit/BrakmontImage'
import { IonIcon } from '@/components/kit/icons'
import { selectStationLogoPlaceholderSmallUrl } from '@/config'
import type { Alert } from '@/data/alerts'
import { useAppSelector } from '@/data/hooks'
import { selectGeneralAlertCardTheme } from '@/data/theme'
import { generateGeneralAlertCardStyles } from './GeneralAlertCard.styles'
import { getGeneralAlertLinks } from './getGeneralAlertLinks'

type GeneralAlertCardProps = {
  alertData: Alert
  /**
   * Applied after the card's own style, so it wins. The scroller uses this to set width, margin
   * and frame, and its padding of 15 replaces the 16 set here.
   */
  containerStyle?: StyleProp<ViewStyle>
}

const TOUCH_MARGIN = 8

/** Card of a general alert. Its image and title open the alert's link. The first secondary link is below the title. */
export const GeneralAlertCard = memo(function GeneralAlertCard({
  alertData,
  containerStyle,
}: GeneralAlertCardProps) {
  const theme = useAppSelector(selectGeneralAlertCardTheme)
  const styles = useMemo(() => generateGeneralAlertCardStyles(theme), [theme])
  const stationLogo = useAppSelector(selectStationLogoPlaceholderSmallUrl)
  const { image, title, deepLink } = alertData
  // Without a link the opacity stays at 1, so a press shows no feedback.
  const pressedOpacity = deepLink ? 0.5 : 1
  const { secondaryLinkText, secondaryLinkUrl, handleAlertPress, handleSecondaryLinkPress } =
    getGeneralAlertLinks(alertData)

  // `||` also replaces an empty `uri` with the station logo, which `??` would not do. The title's
  // line limit keeps the card at its minimum height, which leaves 96 inside the padding: 4 lines
  // of 20 take 80, and 3 lines take 60, so that 36 remain for the secondary link.
  return (
    <View style={[styles.card, containerStyle]}>
      <TouchableOpacity
        // Keyboard and screen reader skip the image, because the title opens the same link.
        focusable={false}
        accessible={false}
        activeOpacity={pressedOpacity}
        onPress={handleAlertPress}
        testID="general-alert-image-pressable"
      >
        <BrakmontImage uri={image.uri || stationLogo} style={styles.image} testID="general-alert-image" />
      </TouchableOpacity>
      <View style={styles.column}>
        <TouchableOpacity
          accessibilityRole={deepLink ? 'link' : undefined}
          activeOpacity={pressedOpacity}
          hitSlop={TOUCH_MARGIN}
          onPress={handleAlertPress}
          testID="general-alert-title-pressable"
        >
          <Text style={styles.title} numberOfLines={secondaryLinkUrl ? 3 : 4}>
            {title}
          </Text>
        </TouchableOpacity>
        {secondaryLinkUrl && (
          <TouchableOpacity
            accessibilityRole="link"
            hitSlop={TOUCH_MARGIN}
            onPress={handleSecondaryLinkPress}
            style={styles.link}
            testID="general-alert-secondary-link-pressable"
          >
            <Text style={styles.linkText}>{secondaryLinkText}</Text>
            <IonIcon name="chevron-forward" size={12} color={theme.linkColor} />
          </TouchableOpacity>
        )}
      </View>
    </View>
  )
})
