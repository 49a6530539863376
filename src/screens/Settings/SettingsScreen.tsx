/*
 * Lays out the settings page as a scroll view with up to three sections: notifications, the
 * weather widget and story shorts. The screen keeps no state of its own. Values come in through
 * props, and a changed switch goes back out through the matching `save` function. One style
 * object, built from the theme, is passed down to the sections, fields and switches.
 */
import { useMemo } from 'react'
import { ScrollView } from 'react-native'
import { FormButton } from '@/components/account'
import {
  generateSettingsStyles,
  SettingsSection,
  SettingsSectionField,
  SettingsSwitch,
  type SettingsStyles,
} from '@/components/settings'
import type { selectSettingsScreenStrings } from '@/data/strings'
import type { selectSettingsScreenTheme } from '@/data/theme'
import { replaceTemplateValue } from '@/lib/urls'
import { Locators } from '@/theme/Locators'
import type { useNotificationControls } from './useNotificationControls'

/**
 * One on/off setting. `save` returns a promise, so the switch can tell when the change has been
 * stored or has failed.
 */
type Choice = { isOn: boolean; save: (isOn: boolean) => Promise<unknown> }

type Theme = ReturnType<typeof selectSettingsScreenTheme>

type SettingsScreenProps = {
  siteSlug: string
  /** Undefined if the station has no push service. */
  notifications?: ReturnType<typeof useNotificationControls>
  /**
   * Required, unlike the two optional settings around it, so the weather section is shown in each
   * case.
   */
  weather: Choice
  /** Undefined while the reader cannot choose between story shorts and lists. */
  shorts?: Choice
  strings: ReturnType<typeof selectSettingsScreenStrings>
  theme: Theme
}

export function SettingsScreen({
  siteSlug,
  notifications,
  weather,
  shorts,
  strings,
  theme,
}: SettingsScreenProps) {
  // Depends on the identity of the theme object. A selector that built a new theme on each call
  // would cause the styles to be generated again on each render.
  const styles = useMemo(() => generateSettingsScreenStyles(theme), [theme])
  const { toggleDescription, toggleLabel, osSettingsButtonDescription, osSettingsButtonTitle } =
    strings.notifications
  // The slug is put in upper case before it goes into the hint, so `abcd` is passed as `ABCD`. The
  // hint is used only while the system blocks notifications.
  const hint = replaceTemplateValue(osSettingsButtonDescription, '<%= SITE_SLUG %>', siteSlug.toUpperCase())
  return (
    <ScrollView
      testID={Locators.MeScreenAppSettingsScreen}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      {notifications && (
        <SettingsSection
          title={strings.notifications.sectionTitle}
          testID={Locators.DeviceNotifications}
          styles={styles}
        >
          {notifications.areAllowed ? (
            <SettingsSectionField description={toggleDescription} styles={styles}>
              <SettingsSwitch
                label={toggleLabel}
                showsValue
                value={notifications.areOn}
                save={notifications.save}
                styles={styles}
              />
            </SettingsSectionField>
          ) : (
            <SettingsSectionField description={hint} styles={styles}>
              <FormButton
                title={osSettingsButtonTitle}
                containerStyle={theme.settingsButton.container}
                labelStyle={theme.settingsButton.title}
                onPress={notifications.turnOn}
              />
            </SettingsSectionField>
          )}
        </SettingsSection>
      )}
      <ChoiceSection
        strings={strings.weather}
        testID={Locators.WeatherWidgetSection}
        {...weather}
        styles={styles}
      />
      {shorts && <ChoiceSection strings={strings.shorts} {...shorts} styles={styles} />}
    </ScrollView>
  )
}

/**
 * The strings are typed after the weather section, so the strings for shorts must have the same
 * shape to compile.
 */
type ChoiceSectionProps = Choice & {
  strings: SettingsScreenProps['strings']['weather']
  testID?: string
  styles: SettingsStyles
}

/**
 * Shared by the weather and shorts settings. The shorts section passes no `testID`, so that one is
 * undefined.
 */
const ChoiceSection = ({ strings, testID, isOn, save, styles }: ChoiceSectionProps) => (
  <SettingsSection title={strings.sectionTitle} testID={testID} styles={styles}>
    <SettingsSectionField description={strings.toggleDescription} styles={styles}>
      <SettingsSwitch label={strings.toggleLabel} showsValue value={isOn} save={save} styles={styles} />
    </SettingsSectionField>
  </SettingsSection>
)

/**
 * Maps the names in the theme to those of the shared style generator. The button's styles are
 * missing here because `FormButton` takes them straight from the theme.
 */
const generateSettingsScreenStyles = (theme: Theme) =>
  generateSettingsStyles({
    backgroundColor: theme.backgroundColor,
    section: theme.settingsSection.container,
    title: theme.settingsSection.title,
    description: theme.settingsSectionField.description,
    toggleLabel: theme.settingsToggleLabel,
  })
