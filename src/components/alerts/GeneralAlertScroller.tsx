import { useMemo } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { pageSnap } from '@/components/kit/pager'
import { ScrollView, horizontalListProps } from '@/components/kit/horizontalList'
import { useAlerts } from '@/data/alerts'
import { useAppSelector } from '@/data/hooks'
import { selectFeedThemeConfig, selectTeaserNewsFeedThemeConfig } from '@/data/theme'
import { GeneralAlertCard } from './GeneralAlertCard'

const SCROLLER_MARGIN = 16
/** Visible width of the next card. */
const PEEK = 16

const styles = StyleSheet.create({
  // Makes the row 161 high when its cards have their minimum height of 128.
  cards: { paddingVertical: 16.5, paddingRight: SCROLLER_MARGIN },
  /**
   * Separates several cards, which have the same colour as the feed. Border and padding add up to 16, the padding of a
   * single card without a border.
   */
  frame: { borderWidth: 1, borderRadius: 12, padding: 15 },
})

/** The station's general alerts, as a row of cards that the reader swipes through. */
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
        {...horizontalListProps}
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
