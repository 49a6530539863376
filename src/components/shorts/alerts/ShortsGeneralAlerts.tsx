import type { ShortPageProps } from '../ShortPageProps'

/** The station's general alerts as a page. */
export const ShortsGeneralAlerts = (_page: ShortPageProps) => null
