import { useDeviceColorScheme } from '@/theme/useDeviceColorScheme'
import { useAppSelector } from '../hooks'
import { selectIsDark } from './selectTheme'

/** Whether both the device and the store are in dark mode. During a change of the mode, they differ for one render. */
export function useDarkmode(): boolean {
  const isStoreDark = useAppSelector(selectIsDark)
  const isDeviceDark = useDeviceColorScheme() === 'dark'
  return isStoreDark && isDeviceDark
}
