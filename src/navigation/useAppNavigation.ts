import { useNavigation } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import type { AppRoutes } from './routeParams'

/** The navigation object of the route in which the calling component is shown. */
export const useAppNavigation = () => useNavigation<NativeStackNavigationProp<AppRoutes>>()
