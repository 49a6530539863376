import { useLayoutEffect } from 'react'
import { useAppDispatch } from '@/data/hooks'
import { setSystemColorScheme } from '@/data/theme'
import { useDeviceColorScheme } from '@/theme/useDeviceColorScheme'

/** Keeps the store's theme in the device's light or dark mode. */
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
