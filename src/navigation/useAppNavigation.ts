import { useNavigation } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import type { AppRoutes } from './routeParams'

/** `useNavigation` with the types of the app's routes. */
export const useAppNavigation = () => useNavigation<NativeStackNavigationProp<AppRoutes>>()
