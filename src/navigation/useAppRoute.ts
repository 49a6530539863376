import { useRoute, type RouteProp } from '@react-navigation/native'
import type { AppRoutes } from './routeParams'

/** Pass the route's name to get typed params, for example `useAppRoute<'Story'>().params.uuid`. */
export const useAppRoute = <Name extends keyof AppRoutes>() => useRoute<RouteProp<AppRoutes, Name>>()
