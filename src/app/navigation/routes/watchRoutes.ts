/*
 * Maps the video screens to lazily loaded components; the empty `showtimes` list is what
 * `WATCH_SCHEDULE` gets when it is opened without that parameter.
 */
import { SCREENS } from '@/navigation'
import { lazyScreen } from '../lazyScreen'
import type { Routes } from './Routes'

export const watchRoutes = {
  [SCREENS.VIDEO_SHORTS]: { component: lazyScreen(() => import('@/screens/VideoShorts')) },
  [SCREENS.WATCH_SCHEDULE]: {
    component: lazyScreen(() => import('@/screens/WatchSchedule')),
    header: { screen_type: 'exit', title: 'Full Schedule' },
    initialParams: { showtimes: [] },
  },
} satisfies Routes
