import { memo } from 'react'
import { ScrollView, Text, View } from 'react-native'
import { selectPropertyConfigId, selectVideoShortsCallLetterOverride } from '@/config'
import { useAlerts } from '@/data/alerts'
import { useAppSelector } from '@/data/hooks'
import { CompactAlertCard, LargeAlertCard } from './AlertCard'

/** If there are more alerts, all of them are shown as compact rows. */
const MAX_LARGE_CARDS = 2

export const ShortsGeneralAlerts = memo(function ShortsGeneralAlerts() {
  const { generalAlerts: alerts = [] } = useAlerts()
  const station = useAppSelector(selectVideoShortsCallLetterOverride) || selectPropertyConfigId() || ''
  if (alerts.length === 0) return null
  const AlertCard = alerts.length > MAX_LARGE_CARDS ? CompactAlertCard : LargeAlertCard
  const page = { className: 'flex-1 bg-background', testID: 'shorts-general-alerts' }
  const content = (
    <>
      <Text
        accessibilityRole="header"
        maxFontSizeMultiplier={1.3}
        className="px-4 pb-4 pt-8 text-2xl font-bold text-text"
      >
        {`More from ${station.toUpperCase()}`}
      </Text>
      {alerts.map((alert) => (
        <AlertCard key={alert.uuid} alertData={alert} />
      ))}
    </>
  )
  // A single alert needs no scroll view. In a browser, a scroll view would block the swipe to the next short, even with
  // scrolling disabled.
  if (alerts.length === 1) return <View {...page}>{content}</View>
  return (
    <ScrollView {...page} nestedScrollEnabled showsVerticalScrollIndicator={false}>
      {content}
    </ScrollView>
  )
})
