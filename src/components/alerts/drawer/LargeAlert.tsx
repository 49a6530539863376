/*
 * Lays out one alert as a card that scrolls once its content is taller than `maxCardHeight`. The
 * image and title form a row that opens the alert's deep link, if it has one. The summary and
 * links are built once and placed by device: beside the image on a tablet, below the row on a
 * phone. The card reports its content height to the parent through `onLayout`.
 */
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { BrakmontImage } from '@/components/kit/BrakmontImage'
import { IonIcon } from '@/components/kit/icons'
import { useDeviceInfo } from '@/components/kit/useDeviceInfo'
import { AlertTypes, selectBaseSiteUrl, selectSiteSlug, stationMapLocations } from '@/config'
import type { DrawerTheme, LinkPressHandler } from './AlertItem'
import { AlertLinks } from './AlertLinks'
import { AlertTag, hasAlertTag } from './AlertTag'
import { getWeatherApiSource } from './getWeatherApiSource'
import type { DrawerAlert } from './useDrawerAlerts'

type LargeAlertProps = {
  alert: DrawerAlert
  theme: DrawerTheme
  onLinkPress: LinkPressHandler
  maxCardHeight: number
  /**
   * Receives the height of the whole content, which can exceed `maxCardHeight`, and is called
   * again whenever that content changes size.
   */
  onLayout(height: number): void
}

/** Returns the URL of the alert's image. Radar alerts show the radar around the station, if its location is known. */
function getImageUrl({ alertType, image }: DrawerAlert): string {
  // An unknown slug finds no place. A radar alert then falls back to its own image, as it does
  // without a base URL.
  const place = stationMapLocations[selectSiteSlug() ?? '']
  const siteBase = selectBaseSiteUrl()
  return alertType === AlertTypes.RADAR && place && siteBase
    ? getWeatherApiSource(place, siteBase)
    : image.uri
}

/** An alert in the expanded drawer, with its image, summary and links. */
export function LargeAlert({ alert, theme, onLinkPress, maxCardHeight, onLayout }: LargeAlertProps) {
  const { isTablet, isLandscape } = useDeviceInfo()
  const { title, text, deepLink, colors } = alert
  const image = getImageUrl(alert)

  // On a tablet this sits inside the touchable row, so a tap on the summary follows the deep link
  // too. On a phone it is outside, and only the image and title react.
  const details = (
    <>
      {/* If the alert has no headline, its summary is the title. Don't show the summary twice. */}
      {!!text && text !== title && (
        <Text style={[styles.summary, { color: theme.bodyTextColor }]}>{text}</Text>
      )}
      <AlertLinks
        alert={alert}
        theme={theme}
        onLinkPress={onLinkPress}
        style={isLandscape && styles.pinnedLinks}
      />
    </>
  )

  // Without a deep link, the row is disabled and has no link role, so a screen reader doesn't
  // announce a link that leads nowhere. The chevron is nested in the title's text to flow directly
  // after its last word, even when the title wraps.
  return (
    <ScrollView
      style={{ maxHeight: maxCardHeight }}
      contentContainerStyle={[styles.card, isTablet && styles.tabletCard]}
      onContentSizeChange={(_, height) => onLayout(height)}
      showsVerticalScrollIndicator={false}
      testID="large-alert"
    >
      <TouchableOpacity
        disabled={!deepLink}
        accessibilityRole={deepLink ? 'link' : undefined}
        onPress={() => onLinkPress(deepLink, { content_name: 'URGENT ALERT', content_text: text })}
        style={[styles.top, isTablet && styles.tabletTop]}
      >
        {!!image && (
          <View style={[styles.frame, isTablet && styles.tabletFrame]}>
            <BrakmontImage uri={image} style={styles.image} />
          </View>
        )}
        <View
          style={[
            styles.header,
            isTablet && !hasAlertTag(alert) && styles.lower,
            isTablet && isLandscape && styles.fullHeader,
          ]}
        >
          <AlertTag alert={alert} theme={theme} />
          <Text style={[styles.title, { color: theme.expandedTitleColor }]}>
            {title}
            {!!deepLink && <IonIcon name="chevron-forward-outline" size={15} color={colors.chevronColor} />}
          </Text>
          {isTablet && details}
        </View>
      </TouchableOpacity>
      {!isTablet && details}
    </ScrollView>
  )
}

/**
 * Image heights follow from the width of the frame: in a phone card 390 points wide, the row has
 * 350, the frame 126 and the image about 71. `pinnedLinks` needs spare height above it to have an
 * effect. On a landscape tablet, `fullHeader` provides it by stretching the header to the height
 * of the row, which `tabletTop` would otherwise centre.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: 20, gap: 10 },
  tabletCard: { paddingHorizontal: 48, paddingTop: 30 },
  top: { flexDirection: 'row', alignItems: 'flex-end', gap: 15 },
  tabletTop: { alignItems: 'center' },
  frame: {
    width: '36%',
    alignSelf: 'flex-start',
    borderRadius: 5,
    boxShadow: '2px 2px 2px rgba(0, 0, 0, 0.15)',
  },
  tabletFrame: { width: '35%' },
  image: { aspectRatio: 62 / 35, borderRadius: 5 },
  // The padding keeps the title clear of the × button in the corner.
  header: { flex: 1, alignItems: 'flex-start', gap: 6, paddingRight: 16 },
  lower: { paddingTop: 16 },
  fullHeader: { alignSelf: 'stretch' },
  title: { fontSize: 16, lineHeight: 20, fontWeight: '700', maxWidth: '100%' },
  summary: { fontSize: 14, lineHeight: 18 },
  pinnedLinks: { marginTop: 'auto' },
})
