import { NavigationBar } from 'expo-navigation-bar'
import type { SetNavigationBarButtons } from './types'

export const setNavigationBarButtons: SetNavigationBarButtons = (style) => NavigationBar.setStyle(style)
