import { useRoute, type RouteProp } from '@react-navigation/native'
import type { AppRoutes } from './routeParams'

/** `useRoute` with the types of the app's routes, for example `useAppRoute<'Story'>().params.uuid`. */
export const useAppRoute = <Name extends keyof AppRoutes>() => useRoute<RouteProp<AppRoutes, Name>>()
