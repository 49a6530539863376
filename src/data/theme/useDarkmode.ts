import { useDeviceColorScheme } from '@/theme/useDeviceColorScheme'
import { useAppSelector } from '../hooks'
import { selectIsDark } from './selectTheme'

/** Whether both the store and the device are in dark mode. */
export function useDarkmode(): boolean {
  const isStoreDark = useAppSelector(selectIsDark)
  const isDeviceDark = useDeviceColorScheme() === 'dark'
  return isStoreDark && isDeviceDark
}
