import { vars } from 'nativewind'
import { createContext, useContext, useLayoutEffect, useMemo, type PropsWithChildren } from 'react'
import { View } from 'react-native'
import { selectColorSchemeName } from '@/config/buildConfig'
import { setPageVariables } from '@/platform/page'
import type { ColorScheme } from '@/theme/colorSchemeFromAppearance'
import { selectColorVariables, type ColorVariables } from '@/theme/colorVariables'
import { useDeviceColorScheme } from '@/theme/useDeviceColorScheme'

const ThemeContext = createContext<ColorVariables | undefined>(undefined)

type ThemeProviderProps = PropsWithChildren<{
  /** A colour scheme in place of the build's. */
  name?: string
  /** A mode in place of the device's, for the scheme's brand colour. */
  mode?: ColorScheme
}>

/** Gives the class names below it the colours of the current mode and colour scheme. */
export function ThemeProvider({ children, name = selectColorSchemeName(), mode }: ThemeProviderProps) {
  const colorScheme = useDeviceColorScheme()
  const variables = useMemo(() => selectColorVariables(name, colorScheme, mode), [name, colorScheme, mode])
  const isOutermost = useContext(ThemeContext) === undefined
  useLayoutEffect(() => {
    if (isOutermost) setPageVariables(variables)
  }, [isOutermost, variables])

  const style = useMemo(() => vars(variables), [variables])
  return (
    <ThemeContext.Provider value={variables}>
      <View className="absolute inset-0" style={style}>
        {children}
      </View>
    </ThemeContext.Provider>
  )
}

/** The colour variables of the enclosing provider. */
export function useTheme(): ColorVariables {
  const variables = useContext(ThemeContext)
  if (!variables) throw new Error('useTheme must be used within ThemeProvider')
  return variables
}
