/*
 * Hands the button style and the hidden state straight to `expo-navigation-bar` and keeps no state
 * itself.
 */
import { NavigationBar } from 'expo-navigation-bar'
import type { HideNavigationBar, SetNavigationBarButtons } from './types'

export const setNavigationBarButtons: SetNavigationBarButtons = (style) => NavigationBar.setStyle(style)

export const hideNavigationBar: HideNavigationBar = (isHidden) => NavigationBar.setHidden(isHidden)
