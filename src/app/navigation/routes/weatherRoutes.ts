/*
 * Maps the weather and map screens to lazily loaded components, with the maps in a separate object
 * so that they can be registered separately.
 */
import { MAP_TYPES } from '@/data/weather'
import { SCREENS } from '@/navigation'
import { lazyScreen } from '../lazyScreen'
import type { Routes } from './Routes'

export const weatherRoutes = {
  [SCREENS.WEATHER_SEARCH_SCREEN]: {
    component: lazyScreen(() => import('@/screens/WeatherSearch')),
    header: { screen_type: 'exit', title: 'Change Location' },
  },
} satisfies Routes

/**
 * Both map routes share this component, so `initialParams.type` is what tells it which map to
 * show.
 */
const MapScreen = lazyScreen(() => import('@/screens/Map'))

/** These screens only exist while the maps are enabled. */
export const mapRoutes = {
  [SCREENS.TRAFFIC_MAP]: {
    component: MapScreen,
    header: { screen_type: 'back' },
    initialParams: { type: MAP_TYPES.TRAFFIC },
  },
  [SCREENS.WEATHER_MAP]: {
    component: MapScreen,
    header: { screen_type: 'back' },
    initialParams: { type: MAP_TYPES.WEATHER },
  },
} satisfies Routes
