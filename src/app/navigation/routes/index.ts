import type { SCREENS } from '@/navigation'
import { accountRoutes } from './accountRoutes'
import { developerRoutes } from './developerRoutes'
import { newsRoutes } from './newsRoutes'
import type { Routes } from './Routes'
import { watchRoutes } from './watchRoutes'
import { mapRoutes, weatherRoutes } from './weatherRoutes'

export type { Route } from './Routes'
export { mapRoutes }

/** All screens that cover the tabs, except the maps, which can be disabled. A missing screen is a type error. */
export const routes: Required<Omit<Routes, typeof SCREENS.MAIN | keyof typeof mapRoutes>> = {
  ...newsRoutes,
  ...accountRoutes,
  ...weatherRoutes,
  ...watchRoutes,
  ...developerRoutes,
}
