import type { ShortPageProps } from '../ShortPageProps'

/** Asks the reader whether to go on with the shorts. */
export const ShortsFeedbackItem = (_page: ShortPageProps) => null
