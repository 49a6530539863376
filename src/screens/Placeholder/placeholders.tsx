import { useRoute } from '@react-navigation/native'
import { Text, View } from 'react-native'

/** Shows its route's name in place of a screen that is still to be written; its line goes away then. */
function Placeholder() {
  // This needs a surrounding navigator: useRoute throws outside a screen.
  const { name } = useRoute()
  return (
    <View className="flex-1 items-center justify-center bg-background">
      <Text className="text-lg text-text">{name}</Text>
    </View>
  )
}

/**
 * These exports are the same function under different names. A route registered as "Forecast" with
 * WeatherScreen would show "Forecast". Since nothing else tells them apart, comparing two of these
 * components by identity gives true.
 */
export const NavigatorWatch = Placeholder
export const WeatherScreen = Placeholder
export const MeScreen = Placeholder

export const WidgetOnBoarding = Placeholder
export const OpenwebTC = Placeholder
export const UpdateScreenName = Placeholder
export const SettingsScreen = Placeholder
export const SettingsCopyrightScreen = Placeholder
export const HelpSupportScreen = Placeholder
export const RemoteConfigViewScreen = Placeholder
export const DebugSettingsScreen = Placeholder
export const ShortsScreen = Placeholder
export const StoryScreen = Placeholder
export const AccountDeletedScreen = Placeholder
export const AuthenticationStartScreen = Placeholder
export const ManageAccountScreen = Placeholder
export const NewsletterPreferencesScreen = Placeholder
export const ChangePasswordScreen = Placeholder
export const ChangePasswordOpenMailScreen = Placeholder
export const MapScreen = Placeholder
export const EditProfileScreen = Placeholder
export const WeatherSearchScreen = Placeholder
export const WatchScheduleScreen = Placeholder
