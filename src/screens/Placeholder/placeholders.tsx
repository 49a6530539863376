import { Text, View } from 'react-native'
import { SCREENS } from '@/navigation'

/** A screen that is still to be written: the line goes away with its coming. */
const placeholder = (name: string) =>
  function Placeholder() {
    return (
      <View className="flex-1 items-center justify-center bg-background">
        <Text className="text-lg text-text">{name}</Text>
      </View>
    )
  }

export const NavigatorWatch = placeholder(SCREENS.WATCH)
export const WeatherScreen = placeholder(SCREENS.WEATHER)
export const MeScreen = placeholder(SCREENS.ME)

export const WidgetOnBoarding = placeholder(SCREENS.WIDGET_ONBOARDING)
export const OpenwebTC = placeholder(SCREENS.OPENWEB_TC)
export const UpdateScreenName = placeholder(SCREENS.UPDATE_SCREEN_NAME)
export const SettingsScreen = placeholder(SCREENS.SETTINGS)
export const SettingsCopyrightScreen = placeholder(SCREENS.SETTINGS_COPYRIGHT_POLICY)
export const HelpSupportScreen = placeholder(SCREENS.HELP_SUPPORT)
export const RemoteConfigViewScreen = placeholder(SCREENS.REMOTE_CONFIG_VIEW)
export const DebugSettingsScreen = placeholder(SCREENS.DEBUG_SETTINGS)
export const ShortsScreen = placeholder(SCREENS.SHORTS)
export const StoryScreen = placeholder(SCREENS.STORY)
export const AccountDeletedScreen = placeholder(SCREENS.ACCOUNT_DELETED)
export const AuthenticationStartScreen = placeholder(SCREENS.AUTHENTICATION_START)
export const ManageAccountScreen = placeholder(SCREENS.MANAGE_ACCOUNT)
export const NewsletterPreferencesScreen = placeholder(SCREENS.NEWSLETTER_PREFERENCES)
export const ChangePasswordScreen = placeholder(SCREENS.CHANGE_PASSWORD)
export const ChangePasswordOpenMailScreen = placeholder(SCREENS.CHANGE_PASSWORD_OPEN_MAIL)
export const MapScreen = placeholder('Map')
export const EditProfileScreen = placeholder(SCREENS.EDIT_PROFILE)
export const WeatherSearchScreen = placeholder(SCREENS.WEATHER_SEARCH_SCREEN)
export const WatchScheduleScreen = placeholder(SCREENS.WATCH_SCHEDULE)
