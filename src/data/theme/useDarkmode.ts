import { useDeviceColorScheme } from '@/theme/useDeviceColorScheme'
import { useAppSelector } from '../hooks'
import { selectIsDark } from './selectTheme'

/** Whether the app is in dark mode. The store follows the device a moment later. Until both are dark, returns false. */
export function useDarkmode(): boolean {
  const isStoreDark = useAppSelector(selectIsDark)
  const isDeviceDark = useDeviceColorScheme() === 'dark'
  return isStoreDark && isDeviceDark
}
