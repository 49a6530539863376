export { NotificationsOptInCard, OptInCardOffset } from './NotificationsOptInCard'
