import type { SCREENS } from '@/navigation'
import { accountRoutes } from './accountRoutes'
import { developerRoutes } from './developerRoutes'
import { newsRoutes } from './newsRoutes'
import type { Routes } from './Routes'
import { watchRoutes } from './watchRoutes'
import { mapRoutes, weatherRoutes } from './weatherRoutes'

export type { Route } from './Routes'
export { mapRoutes }

/** Every screen that opens above the tabs and is always there. The type asks for one that is missing. */
export const routes: Required<Omit<Routes, typeof SCREENS.MAIN | keyof typeof mapRoutes>> = {
  ...newsRoutes,
  ...accountRoutes,
  ...weatherRoutes,
  ...watchRoutes,
  ...developerRoutes,
}
