import { useDeviceColorScheme } from '@/theme/useDeviceColorScheme'
import { useAppSelector } from '../hooks'
import { selectIsDark } from './selectTheme'

/** True once both the store and the device are dark. */
export function useDarkmode(): boolean {
  const isStoreDark = useAppSelector(selectIsDark)
  const isDeviceDark = useDeviceColorScheme() === 'dark'
  return isStoreDark && isDeviceDark
}
