export { ShortsFeedbackItem } from './ShortsFeedbackItem'
export { useShortsFeedbackHandlers } from './useShortsFeedbackHandlers'
