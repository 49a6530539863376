/*
 * Keeps the device's colour scheme in the store: it is read once for the initial state, and
 * replaced whenever `setSystemColorScheme` is dispatched.
 */
import type { PayloadAction } from '@reduxjs/toolkit'
import { Appearance } from 'react-native'
import { colorSchemeFromAppearance, type ColorScheme } from '@/theme/colorSchemeFromAppearance'
import { createAppSlice } from '../createAppSlice'

export { colorSchemeFromAppearance }

export interface ThemeState {
  systemColorScheme: ColorScheme
}

export const themeSlice = createAppSlice({
  name: 'theme',
  // Being a function, this reads the appearance when the reducer needs its first state, not on
  // import.
  initialState: (): ThemeState => ({
    systemColorScheme: colorSchemeFromAppearance(Appearance.getColorScheme()),
  }),
  reducers: {
    setSystemColorScheme: (state, { payload }: PayloadAction<ColorScheme>) => {
      state.systemColorScheme = payload
    },
  },
})

export const { setSystemColorScheme } = themeSlice.actions
