import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useCallback } from 'react'
import { selectBaseSiteUrl, selectFfWeatherTrafficMap, useFlag } from '@/config'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { selectNotificationsInitialized, setInitializedNotifications } from '@/data/notifications'
import { selectAppBackground } from '@/data/theme'
import { MAP_TYPES } from '@/data/weather'
import { navigationRef, SCREENS, type RootStackParams } from '@/navigation'
import ExploreScreen from '@/screens/Explore'
import ExploreFeedListScreen from '@/screens/ExploreFeedList'
import {
  AccountDeletedScreen,
  AuthenticationStartScreen,
  ChangePasswordOpenMailScreen,
  ChangePasswordScreen,
  DebugSettingsScreen,
  EditProfileScreen,
  HelpSupportScreen,
  ManageAccountScreen,
  MapScreen,
  NewsletterPreferencesScreen,
  OpenwebTC,
  RemoteConfigViewScreen,
  SettingsCopyrightScreen,
  SettingsScreen,
  ShortsScreen,
  StoryScreen,
  UpdateScreenName,
  WatchScheduleScreen,
  WeatherSearchScreen,
  WidgetOnBoarding,
} from '@/screens/Placeholder'
import SearchScreen from '@/screens/Search'
import TagScreen from '@/screens/Tag'
import WebviewScreen from '@/screens/WebView'
import { useNotificationListenerSetup } from '@/services/push'
import { Locators } from '@/theme/Locators'
import { NavigatorBottomTab } from './NavigatorBottomTab'
import { rootRouter } from './rootRouter'
import { HeaderScreenType, useScreenOptions } from './useScreenOptions'

const Stack = createNativeStackNavigator<RootStackParams>()
const { BACK, EXIT } = HeaderScreenType

export type InitialRouteName =
  typeof SCREENS.WIDGET_ONBOARDING | typeof SCREENS.AUTHENTICATION_START | typeof SCREENS.MAIN

/** Opened notifications wait until there are screens to open them in. */
function useOpenedNotifications() {
  const dispatch = useAppDispatch()
  const completeInit = useCallback(() => dispatch(setInitializedNotifications(true)), [dispatch])
  useNotificationListenerSetup({
    initComplete: useAppSelector(selectNotificationsInitialized),
    completeInit,
    navigation: navigationRef,
    baseSiteUrl: selectBaseSiteUrl() ?? '',
  })
}

/** The tabs and every screen that opens above them. */
export function NavigationRoot({ initialRouteName }: { initialRouteName: InitialRouteName }) {
  const hasMaps = useFlag(selectFfWeatherTrafficMap)
  const backgroundColor = useAppSelector(selectAppBackground)
  const getScreenOptions = useScreenOptions()
  useOpenedNotifications()

  return (
    <Stack.Navigator
      UNSTABLE_router={rootRouter}
      initialRouteName={initialRouteName}
      screenOptions={{ contentStyle: { backgroundColor } }}
    >
      <Stack.Screen name={SCREENS.MAIN} component={NavigatorBottomTab} options={{ headerShown: false }} />
      <Stack.Screen
        name={SCREENS.SHORTS}
        component={ShortsScreen}
        options={getScreenOptions({
          screen_type: BACK,
          accessibilityLabel: `${SCREENS.SHORTS} back button`,
          withShortsToggle: SCREENS.SHORTS,
        })}
      />
      <Stack.Screen
        name={SCREENS.WIDGET_ONBOARDING}
        component={WidgetOnBoarding}
        options={{ header: () => null }}
      />
      <Stack.Screen
        name={SCREENS.EXPLORE}
        component={ExploreScreen}
        options={{ ...getScreenOptions({ screen_type: EXIT, title: '' }), animation: 'ios_from_left' }}
      />
      <Stack.Screen
        name={SCREENS.OPENWEB_TC}
        component={OpenwebTC}
        options={getScreenOptions({ screen_type: EXIT })}
      />
      <Stack.Screen
        name={SCREENS.UPDATE_SCREEN_NAME}
        component={UpdateScreenName}
        options={getScreenOptions({ screen_type: EXIT })}
      />
      <Stack.Screen
        name={SCREENS.EXPLORE_FEED_LIST}
        component={ExploreFeedListScreen}
        options={getScreenOptions({ screen_type: BACK })}
      />
      <Stack.Screen
        name={SCREENS.SEARCH_SCREEN}
        component={SearchScreen}
        options={getScreenOptions({ screen_type: BACK, title: '' })}
      />
      <Stack.Screen
        name={SCREENS.SETTINGS}
        component={SettingsScreen}
        options={getScreenOptions({ screen_type: BACK, title: 'App Settings' })}
      />
      <Stack.Screen
        name={SCREENS.SETTINGS_COPYRIGHT_POLICY}
        component={SettingsCopyrightScreen}
        options={getScreenOptions({ screen_type: BACK })}
      />
      <Stack.Screen
        name={SCREENS.HELP_SUPPORT}
        component={HelpSupportScreen}
        options={getScreenOptions({ screen_type: BACK, title: 'Help and Support' })}
      />
      <Stack.Screen
        name={SCREENS.REMOTE_CONFIG_VIEW}
        component={RemoteConfigViewScreen}
        options={getScreenOptions({ screen_type: BACK, title: 'Remote Config View' })}
      />
      <Stack.Screen
        name={SCREENS.DEBUG_SETTINGS}
        component={DebugSettingsScreen}
        options={getScreenOptions({ screen_type: BACK, title: 'Debug Settings' })}
      />
      <Stack.Screen
        name={SCREENS.STORY}
        component={StoryScreen}
        options={getScreenOptions({
          screen_type: BACK,
          accessibilityLabel: `${SCREENS.STORY} back button`,
          withShortsToggle: SCREENS.STORY,
        })}
      />
      <Stack.Screen
        name={SCREENS.TAG}
        component={TagScreen}
        options={getScreenOptions({ screen_type: BACK })}
      />
      <Stack.Screen
        name={SCREENS.WEB_VIEW}
        component={WebviewScreen}
        options={getScreenOptions({ screen_type: BACK })}
      />
      <Stack.Screen
        name={SCREENS.ACCOUNT_DELETED}
        component={AccountDeletedScreen}
        options={getScreenOptions({ screen_type: EXIT })}
      />
      <Stack.Screen
        name={SCREENS.AUTHENTICATION_START}
        component={AuthenticationStartScreen}
        options={getScreenOptions({
          screen_type: EXIT,
          title: '',
          testID: Locators.RegistrationPromptCloseButton,
        })}
      />
      <Stack.Screen
        name={SCREENS.MANAGE_ACCOUNT}
        component={ManageAccountScreen}
        options={getScreenOptions({ screen_type: BACK, title: 'Manage Account', headerShadowVisible: false })}
      />
      <Stack.Screen
        name={SCREENS.NEWSLETTER_PREFERENCES}
        component={NewsletterPreferencesScreen}
        options={getScreenOptions({ screen_type: BACK, title: 'Newsletter Preferences' })}
      />
      <Stack.Screen
        name={SCREENS.CHANGE_PASSWORD}
        component={ChangePasswordScreen}
        options={getScreenOptions({ screen_type: BACK })}
      />
      <Stack.Screen
        name={SCREENS.CHANGE_PASSWORD_OPEN_MAIL}
        component={ChangePasswordOpenMailScreen}
        options={getScreenOptions({ screen_type: BACK })}
      />
      {hasMaps && (
        <>
          <Stack.Screen
            name={SCREENS.TRAFFIC_MAP}
            component={MapScreen}
            initialParams={{ type: MAP_TYPES.TRAFFIC }}
            options={getScreenOptions({ screen_type: BACK })}
          />
          <Stack.Screen
            name={SCREENS.WEATHER_MAP}
            component={MapScreen}
            initialParams={{ type: MAP_TYPES.WEATHER }}
            options={getScreenOptions({ screen_type: BACK })}
          />
        </>
      )}
      <Stack.Screen
        name={SCREENS.EDIT_PROFILE}
        component={EditProfileScreen}
        options={getScreenOptions({ screen_type: BACK, title: 'Edit Profile' })}
      />
      <Stack.Screen
        name={SCREENS.WEATHER_SEARCH_SCREEN}
        component={WeatherSearchScreen}
        options={getScreenOptions({ screen_type: EXIT, title: 'Change Location' })}
      />
      <Stack.Screen
        name={SCREENS.WATCH_SCHEDULE}
        component={WatchScheduleScreen}
        options={getScreenOptions({ screen_type: EXIT, title: 'Full Schedule' })}
      />
    </Stack.Navigator>
  )
}
