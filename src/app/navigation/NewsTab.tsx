import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useAppSelector } from '@/data/hooks'
import { selectNewsTabHasShorts } from '@/data/shorts'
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

/** The news as the reader wants them: story shorts, or lists under a row of sections. */
export function NewsTab() {
  const hasShorts = useAppSelector(selectNewsTabHasShorts)
  useFirstPushPrompt()
  return hasShorts ? <NavigatorShortsStack /> : <FeedTabNavigator />
}
