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
  /** Name of a colour scheme, such as "blue". Defaults to the scheme of the station's build. */
  name?: string
  /** Light or dark mode for the scheme's brand colour. Defaults to the mode of the device. */
  mode?: ColorScheme
}>

/** Provides the CSS variables of a colour scheme, which class names such as "bg-background" use for their colours. */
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

export function useTheme(): ColorVariables {
  const variables = useContext(ThemeContext)
  if (!variables) throw new Error('useTheme must be used within ThemeProvider')
  return variables
}
