import { getFocusedRouteNameFromRoute, useNavigationState } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useEffect } from 'react'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { setShortsEnabledImmediate } from '@/data/settings'
import { selectIsLockedInShorts, selectNewsTabHasShorts } from '@/data/shorts'
import { SCREENS, type ShortsStackParams } from '@/navigation'
import { FeedTabNavigator } from './FeedTabNavigator'
import { lazyScreen } from './lazyScreen'
import { screenLayout } from './screenLayout'
import { useFirstPushPrompt } from './useFirstPushPrompt'

const Stack = createNativeStackNavigator<ShortsStackParams>()
const Shorts = lazyScreen(() => import('@/screens/Shorts'))
const Story = lazyScreen(() => import('@/screens/Story'))

/** The pager; a story that is opened from it stays in the tab. */
const NavigatorShortsStack = () => (
  <Stack.Navigator screenLayout={screenLayout} screenOptions={{ headerShown: false }}>
    <Stack.Screen name={SCREENS.SHORTS} component={Shorts} />
    <Stack.Screen name={SCREENS.STORY} component={Story} initialParams={{ isShortsStack: true }} />
  </Stack.Navigator>
)

/** Brings the list back when the station takes the switch away, but not in place of an open story. */
function useWayOutOfShorts() {
  const dispatch = useAppDispatch()
  const isLocked = useAppSelector(selectIsLockedInShorts)
  const isStoryOpen = useNavigationState(({ routes }) =>
    routes.some((tab) => getFocusedRouteNameFromRoute(tab) === SCREENS.STORY),
  )
  useEffect(() => {
    if (isLocked && !isStoryOpen) dispatch(setShortsEnabledImmediate(false))
  }, [dispatch, isLocked, isStoryOpen])
}

/** The news as the reader wants them: story shorts, or lists under a row of sections. */
export function NewsTab() {
  const hasShorts = useAppSelector(selectNewsTabHasShorts)
  useFirstPushPrompt()
  useWayOutOfShorts()
  return hasShorts ? <NavigatorShortsStack /> : <FeedTabNavigator />
}
