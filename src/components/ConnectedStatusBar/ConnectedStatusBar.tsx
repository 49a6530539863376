/*
 * Keeps the system status bar in step with the theme in the store; changes of style or colour are
 * animated.
 */
import { StatusBar } from 'react-native'
import { useAppSelector } from '@/data/hooks'
import { selectStatusBarBackgroundColor, selectStatusBarStyle } from '@/data/theme'

export function ConnectedStatusBar() {
  const barStyle = useAppSelector(selectStatusBarStyle)
  const backgroundColor = useAppSelector(selectStatusBarBackgroundColor)
  return <StatusBar animated barStyle={barStyle} backgroundColor={backgroundColor} />
}
