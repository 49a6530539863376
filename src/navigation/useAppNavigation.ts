/*
 * Types the navigation object with the app's routes, so the compiler checks names and params.
 */
import { useNavigation } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import type { AppRoutes } from './routeParams'

export const useAppNavigation = () => useNavigation<NativeStackNavigationProp<AppRoutes>>()
