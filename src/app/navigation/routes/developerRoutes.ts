/*
 * Maps the debugging screens to lazily loaded components and back-button headers. `index.ts`
 * spreads them into `routes` unconditionally, so they are registered like other screens.
 */
import { SCREENS } from '@/navigation'
import { lazyScreen } from '../lazyScreen'
import type { Routes } from './Routes'

export const developerRoutes = {
  [SCREENS.DEBUG_SETTINGS]: {
    component: lazyScreen(() => import('@/screens/DebugSettings')),
    header: { screen_type: 'back', title: 'Debug Settings' },
  },
  [SCREENS.REMOTE_CONFIG_VIEW]: {
    component: lazyScreen(() => import('@/screens/RemoteConfigView')),
    header: { screen_type: 'back', title: 'Remote Config View' },
  },
} satisfies Routes
