import { useMemo } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { pageSnap } from '@/components/kit/pager'
import { ScrollView, sidewaysStrip } from '@/components/kit/sidewaysStrip'
import { useAlerts } from '@/data/alerts'
import { useAppSelector } from '@/data/hooks'
import { selectFeedThemeConfig, selectTeaserNewsFeedThemeConfig } from '@/data/theme'
import { GeneralAlertCard } from './GeneralAlertCard'

const SCROLLER_MARGIN = 16
/** How much of the next card shows beside the one in front. */
const PEEK = 16

const styles = StyleSheet.create({
  // Around cards of the least height, the row is 161 high.
  cards: { paddingVertical: 16.5, paddingRight: SCROLLER_MARGIN },
  /** Tells several cards apart, which have the feed's colour. The line takes its room from the padding. */
  frame: { borderWidth: 1, borderRadius: 12, padding: 15 },
})

/** The station's general alerts, to be paged through sideways. */
export function GeneralAlertScroller() {
  const { generalAlerts = [] } = useAlerts()
  const { backgroundColor } = useAppSelector(selectFeedThemeConfig).feedScreenTheme
  const { bottomLineColor: borderColor } = useAppSelector(selectTeaserNewsFeedThemeConfig)
  const { width } = useWindowDimensions()
  const isScrollable = generalAlerts.length > 1
  const cardWidth = width - 2 * SCROLLER_MARGIN - (isScrollable ? PEEK : 0)
  const cardStyle = useMemo(
    () => [
      { flexGrow: 1, width: cardWidth, marginLeft: SCROLLER_MARGIN },
      isScrollable && [styles.frame, { borderColor }],
    ],
    [cardWidth, isScrollable, borderColor],
  )
  if (generalAlerts.length === 0) return null

  return (
    <View style={{ backgroundColor }}>
      <ScrollView
        {...sidewaysStrip}
        contentContainerStyle={styles.cards}
        scrollEnabled={isScrollable}
        pagingEnabled
        snapToInterval={cardWidth + SCROLLER_MARGIN}
        decelerationRate="fast"
        disableIntervalMomentum
        overScrollMode="always"
      >
        {generalAlerts.map((alert, at) => (
          <View key={at} style={pageSnap}>
            <GeneralAlertCard alertData={alert} containerStyle={cardStyle} />
          </View>
        ))}
      </ScrollView>
    </View>
  )
}
