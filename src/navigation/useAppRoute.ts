import { useRoute, type RouteProp } from '@react-navigation/native'
import type { AppRoutes } from './routeParams'

/** The route in which the calling component is shown: `useAppRoute<'Story'>().params.uuid`. */
export const useAppRoute = <Name extends keyof AppRoutes>() => useRoute<RouteProp<AppRoutes, Name>>()
