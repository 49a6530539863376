import { accountRoutes } from './accountRoutes'
import { developerRoutes } from './developerRoutes'
import { newsRoutes } from './newsRoutes'
import type { Routes } from './Routes'
import { watchRoutes } from './watchRoutes'
import { weatherRoutes } from './weatherRoutes'

export type { Route } from './Routes'
export { mapRoutes } from './weatherRoutes'

/** Every screen that opens above the tabs and is always there. */
export const routes: Routes = {
  ...newsRoutes,
  ...accountRoutes,
  ...weatherRoutes,
  ...watchRoutes,
  ...developerRoutes,
}
