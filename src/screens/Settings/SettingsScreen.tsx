import { ScrollView } from 'react-native'
import { FormButton } from '@/components/account'
import { SettingsSection, SettingsSectionField, SettingsSwitch } from '@/components/settings'
import type { selectSettingsScreenStrings } from '@/data/strings'
import type { selectSettingsScreenTheme } from '@/data/theme'
import { replaceTemplateValue } from '@/lib/urls'
import type { useNotificationControls } from './useNotificationControls'

type Choice = { isOn: boolean; save: (isOn: boolean) => Promise<unknown> }

type SettingsScreenProps = {
  siteSlug: string
  notifications: ReturnType<typeof useNotificationControls>
  weather: Choice
  /** Absent while the reader has no choice. */
  shorts?: Choice
  strings: ReturnType<typeof selectSettingsScreenStrings>
  theme: ReturnType<typeof selectSettingsScreenTheme>
}

export function SettingsScreen({
  siteSlug,
  notifications,
  weather,
  shorts,
  strings,
  theme,
}: SettingsScreenProps) {
  const { toggleDescription, toggleLabel, osSettingsButtonDescription, osSettingsButtonTitle } =
    strings.notifications
  const hint = replaceTemplateValue(osSettingsButtonDescription, '<%= SITE_SLUG %>', siteSlug.toUpperCase())
  return (
    <ScrollView className="flex-1 bg-background" contentContainerClassName="gap-5 p-5">
      <SettingsSection title={strings.notifications.sectionTitle}>
        {notifications.areAllowed ? (
          <SettingsSectionField description={toggleDescription}>
            <SettingsSwitch
              label={toggleLabel}
              tellsValue
              value={notifications.areOn}
              save={notifications.save}
            />
          </SettingsSectionField>
        ) : (
          <SettingsSectionField description={hint}>
            <FormButton
              title={osSettingsButtonTitle}
              containerStyle={theme.settingsButton.container}
              labelStyle={theme.settingsButton.title}
              onPress={notifications.turnOn}
            />
          </SettingsSectionField>
        )}
      </SettingsSection>
      <ChoiceSection strings={strings.weather} {...weather} />
      {shorts && <ChoiceSection strings={strings.shorts} {...shorts} />}
    </ScrollView>
  )
}

type ChoiceSectionProps = Choice & { strings: SettingsScreenProps['strings']['weather'] }

const ChoiceSection = ({ strings, isOn, save }: ChoiceSectionProps) => (
  <SettingsSection title={strings.sectionTitle}>
    <SettingsSectionField description={strings.toggleDescription}>
      <SettingsSwitch label={strings.toggleLabel} tellsValue value={isOn} save={save} />
    </SettingsSectionField>
  </SettingsSection>
)
