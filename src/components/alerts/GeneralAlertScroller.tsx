/*
 * Shows the general alerts as a row of cards, or nothing when there are none. A single card fills
 * the width and stays fixed. Several cards get a frame, become narrower so that the next one peeks
 * in, and snap into place one by one.
 */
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
  // With cards of the minimum height (128), this padding makes the row 161 high.
  cards: { paddingVertical: 16.5, paddingRight: SCROLLER_MARGIN },
  /** Separates several cards. `borderWidth` and `padding` add up to 16, the padding of a single card. */
  frame: { borderWidth: 1, borderRadius: 12, padding: 15 },
})

export function GeneralAlertScroller() {
  const { generalAlerts = [] } = useAlerts()
  const { backgroundColor } = useAppSelector(selectFeedThemeConfig).feedScreenTheme
  const { bottomLineColor: borderColor } = useAppSelector(selectTeaserNewsFeedThemeConfig)
  const { width } = useWindowDimensions()
  const isScrollable = generalAlerts.length > 1
  // In a window 390 wide, a single card gets 390 - 32 = 358. One of several gets 342: with the
  // margins of 16 before and after it, 374 are used and 16 remain for the next card.
  const cardWidth = width - 2 * SCROLLER_MARGIN - (isScrollable ? PEEK : 0)
  // Memoized because `GeneralAlertCard` is wrapped in `memo`: a new array on each render would
  // make every card render again.
  const cardStyle = useMemo(
    () => [
      { flexGrow: 1, width: cardWidth, marginLeft: SCROLLER_MARGIN },
      isScrollable && [styles.frame, { borderColor }],
    ],
    [cardWidth, isScrollable, borderColor],
  )
  // Must stay below the hooks, because React needs the same hooks on each render, even when the
  // list becomes empty.
  if (generalAlerts.length === 0) return null

  // The snap interval is the distance between the left edges of two cards, 342 + 16 = 358 in the
  // example above. Without the margin, each swipe would stop 16 further off.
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
