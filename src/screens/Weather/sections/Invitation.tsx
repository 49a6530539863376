import { NotificationsOptInCard } from '@/components/notifications'
import { selectShouldShowTaboolaTeasers } from '@/config'
import { useAppSelector } from '@/data/hooks'

/** Asks readers who get no notifications to allow them. */
export const Invitation = () => (
  <NotificationsOptInCard
    style={{ marginBottom: useAppSelector(() => selectShouldShowTaboolaTeasers()) ? 0 : 50 }}
  />
)
