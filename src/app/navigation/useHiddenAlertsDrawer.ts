import { useNavigation, type NavigationProp } from '@react-navigation/native'
import { useEffect } from 'react'
import { setHideAlertsDrawer } from '@/data/alerts'
import { useAppDispatch } from '@/data/hooks'
import { SCREENS, type BottomTabParams } from '@/navigation'

/** While the video shorts fill the screen, the urgent alerts stay away. */
export function useHiddenAlertsDrawer() {
  const dispatch = useAppDispatch()
  const navigation = useNavigation<NavigationProp<BottomTabParams>>()

  useEffect(() => {
    const unsubscribe = navigation.addListener('state', ({ data: { state } }) => {
      dispatch(setHideAlertsDrawer(state.routes[state.index]?.name === SCREENS.VIDEO_SHORTS))
    })
    return () => {
      unsubscribe()
      dispatch(setHideAlertsDrawer(false))
    }
  }, [dispatch, navigation])
}
