import { useLayoutEffect } from 'react'
import { useAppDispatch } from '@/data/hooks'
import { setSystemColorScheme } from '@/data/theme'
import { useDeviceColorScheme } from '@/theme/useDeviceColorScheme'

/** Copies the device's light or dark mode to the theme in the store. */
export function useColorSchemeSync(): void {
  const dispatch = useAppDispatch()
  const colorScheme = useDeviceColorScheme()
  useLayoutEffect(() => {
    dispatch(setSystemColorScheme(colorScheme))
  }, [dispatch, colorScheme])
}

export function ThemeSyncGate() {
  useColorSchemeSync()
  return null
}
