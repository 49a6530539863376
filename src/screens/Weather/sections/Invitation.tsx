import { StyleSheet } from 'react-native'
import { NotificationsOptInCard } from '@/components/notifications'
import { selectShouldShowTaboolaTeasers, useFlag } from '@/config'

/** Asks readers who get no notifications to allow them. */
export const Invitation = () => (
  <NotificationsOptInCard
    style={[styles.card, !useFlag(selectShouldShowTaboolaTeasers) && styles.lastCard]}
  />
)

const styles = StyleSheet.create({
  card: { position: 'relative', left: 0, right: 0, bottom: 0, marginHorizontal: 16 },
  lastCard: { marginBottom: 50 },
})
