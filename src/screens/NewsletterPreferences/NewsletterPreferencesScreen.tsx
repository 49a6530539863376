import { ScrollView, Text } from 'react-native'
import { SettingsSection, SettingsSectionField, SettingsSwitch } from '@/components/settings'
import type { UserAccount } from '@/data/profile'
import type { selectNewsletterPreferencesScreenStrings } from '@/data/strings'
import { dailyNewsLetterSubscription, weatherNewsLetterSubscription } from '@/data/user'

type Subscribe = (isOn: boolean) => Promise<void>

type NewsletterPreferencesScreenProps = {
  /** Empty until it is there. */
  account: Partial<UserAccount>
  strings: ReturnType<typeof selectNewsletterPreferencesScreenStrings>
  onNewsletterSubscriptionToggle: Subscribe
  onWeatherNewsletterSubscriptionToggle: Subscribe
}

export const NewsletterPreferencesScreen = ({
  account,
  strings,
  onNewsletterSubscriptionToggle,
  onWeatherNewsletterSubscriptionToggle,
}: NewsletterPreferencesScreenProps) => (
  <ScrollView className="flex-1 bg-background" contentContainerClassName="gap-5 p-5">
    <SettingsSection title={strings.registeredEmailHeader}>
      <Text selectable className="text-base text-text">
        {account.email}
      </Text>
    </SettingsSection>
    <SettingsSection title={strings.dailyNewsletterHeader}>
      <SettingsSectionField description={strings.dailyNewsletterDescription}>
        <SettingsSwitch
          label={strings.optInButton}
          value={dailyNewsLetterSubscription(account)}
          save={onNewsletterSubscriptionToggle}
        />
      </SettingsSectionField>
    </SettingsSection>
    <SettingsSection title={strings.dailyWeatherNewsletterHeader}>
      <SettingsSectionField description={strings.dailyWeatherNewsletterDescription}>
        <SettingsSwitch
          label={strings.optInButton}
          value={weatherNewsLetterSubscription(account)}
          save={onWeatherNewsletterSubscriptionToggle}
        />
      </SettingsSectionField>
    </SettingsSection>
  </ScrollView>
)
