import { NotificationsOptInCard } from '@/components/notifications'
import { selectShouldShowTaboolaTeasers, useFlag } from '@/config'

/** Asks readers who get no notifications to allow them. */
export const Invitation = () => (
  <NotificationsOptInCard style={{ marginBottom: useFlag(selectShouldShowTaboolaTeasers) ? 0 : 50 }} />
)
