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

/** The story shorts, and a story opened from them, which stays inside the tab. */
const NavigatorShortsStack = () => (
  <Stack.Navigator screenLayout={screenLayout} screenOptions={{ headerShown: false }}>
    <Stack.Screen name={SCREENS.SHORTS} component={Shorts} />
    <Stack.Screen name={SCREENS.STORY} component={Story} initialParams={{ isShortsStack: true }} />
  </Stack.Navigator>
)

/**
 * Opens the lists if the reader can no longer leave the story shorts, because the station has removed the toggle. Waits
 * until no story is open.
 */
function useLeaveLockedShorts() {
  const dispatch = useAppDispatch()
  const isLocked = useAppSelector(selectIsLockedInShorts)
  const isStoryOpen = useNavigationState(({ routes }) =>
    routes.some((tab) => getFocusedRouteNameFromRoute(tab) === SCREENS.STORY),
  )
  useEffect(() => {
    if (isLocked && !isStoryOpen) dispatch(setShortsEnabledImmediate(false))
  }, [dispatch, isLocked, isStoryOpen])
}

/** The news in the form that the reader has chosen: story shorts, or lists with a tab for each section. */
export function NewsTab() {
  const hasShorts = useAppSelector(selectNewsTabHasShorts)
  useFirstPushPrompt()
  useLeaveLockedShorts()
  return hasShorts ? <NavigatorShortsStack /> : <FeedTabNavigator />
}
