import { SCREENS } from '@/navigation'
import { lazyScreen } from '../lazyScreen'
import type { Routes } from './Routes'

export const watchRoutes: Routes = {
  [SCREENS.WATCH_SCHEDULE]: {
    component: lazyScreen(() => import('@/screens/Placeholder')),
    header: { screen_type: 'exit', title: 'Full Schedule' },
  },
}
