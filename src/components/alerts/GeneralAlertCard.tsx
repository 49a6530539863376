import { memo, useMemo } from 'react'
import { Text, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native'
import { BrakmontImage } from '@/components/kit/BrakmontImage'
import { IonIcon } from '@/components/kit/icons'
import { selectStationLogoPlaceholderSmallUrl } from '@/config'
import type { Alert } from '@/data/alerts'
import { useAppSelector } from '@/data/hooks'
import { selectGeneralAlertCardTheme, selectTeaserNewsFeedThemeConfig } from '@/data/theme'
import { openLink } from '@/navigation'
import { generateGeneralAlertCardStyles } from './GeneralAlertCard.styles'
import { logAlertClick } from './logAlertClick'

type GeneralAlertCardProps = { alertData: Alert; containerStyle?: StyleProp<ViewStyle> }

const TOUCH_MARGIN = 8

/** One general alert: picture and title open the alert's own link, the line below them its first other one. */
export const GeneralAlertCard = memo(function GeneralAlertCard({
  alertData: { image, title, text, deepLink, alertSecondaryLinks },
  containerStyle,
}: GeneralAlertCardProps) {
  const theme = useAppSelector(selectGeneralAlertCardTheme)
  const { bottomLineColor } = useAppSelector(selectTeaserNewsFeedThemeConfig)
  const styles = useMemo(
    () => generateGeneralAlertCardStyles(theme, bottomLineColor),
    [theme, bottomLineColor],
  )
  const pressedOpacity = deepLink ? 0.5 : 1
  const { text: linkText, url: linkUrl } = alertSecondaryLinks?.[0] ?? {}

  const openAlert = () => {
    logAlertClick({ content_name: 'General Alert', content_text: text })
    openLink(deepLink)
  }
  const openSecondary = () => {
    if (!linkUrl) return
    if (linkText)
      logAlertClick({
        content_name: 'General Alert Secondary',
        content_text: linkText,
        content_url: linkUrl,
      })
    openLink(linkUrl)
  }

  return (
    <View style={[styles.card, containerStyle]}>
      <TouchableOpacity
        activeOpacity={pressedOpacity}
        onPress={openAlert}
        testID="general-alert-image-pressable"
      >
        <BrakmontImage
          uri={image.uri || selectStationLogoPlaceholderSmallUrl()}
          style={styles.image}
          testID="general-alert-image"
        />
      </TouchableOpacity>
      <View style={styles.column}>
        <TouchableOpacity
          activeOpacity={pressedOpacity}
          hitSlop={TOUCH_MARGIN}
          onPress={openAlert}
          testID="general-alert-title-pressable"
        >
          <Text style={styles.title} numberOfLines={linkUrl ? 3 : 4}>
            {title}
          </Text>
        </TouchableOpacity>
        {linkUrl && (
          <TouchableOpacity
            hitSlop={TOUCH_MARGIN}
            onPress={openSecondary}
            style={styles.link}
            testID="general-alert-secondary-link-pressable"
          >
            <Text style={styles.linkText}>{linkText}</Text>
            <IonIcon name="chevron-forward" size={12} color={theme.linkColor} />
          </TouchableOpacity>
        )}
      </View>
    </View>
  )
})
