/*
 * Shows the reader's registered email address and a switch for each of two newsletters, daily and
 * weather. The switches take their value from the account, and a toggle goes out through the
 * matching callback. The saved state comes back in through the `account` prop, so this component
 * keeps no copy of it. Before the account has loaded, the page already shows its sections, with
 * the address left blank.
 */
import { useMemo } from 'react'
import { ScrollView, Text } from 'react-native'
import {
  generateSettingsStyles,
  SettingsSection,
  SettingsSectionField,
  SettingsSwitch,
} from '@/components/settings'
import type { UserAccount } from '@/data/profile'
import type { selectNewsletterPreferencesScreenStrings } from '@/data/strings'
import type { selectNewsletterPreferencesScreenTheme } from '@/data/theme'
import { dailyNewsLetterSubscription, weatherNewsLetterSubscription } from '@/data/user'

/**
 * Saves the new state of a switch. The promise must reject if saving fails, since that is how the
 * switch can learn of it.
 */
type Subscribe = (isOn: boolean) => Promise<unknown>

type Theme = ReturnType<typeof selectNewsletterPreferencesScreenTheme>

type NewsletterPreferencesScreenProps = {
  /** Empty until the account has loaded. */
  account: Partial<UserAccount>
  strings: ReturnType<typeof selectNewsletterPreferencesScreenStrings>
  theme: Theme
  /**
   * The two callbacks have the same type, so the compiler won't notice if they are swapped. Keep
   * each one next to the matching subscription value below.
   */
  onNewsletterSubscriptionToggle: Subscribe
  onWeatherNewsletterSubscriptionToggle: Subscribe
}

export function NewsletterPreferencesScreen({
  account,
  strings,
  theme,
  onNewsletterSubscriptionToggle,
  onWeatherNewsletterSubscriptionToggle,
}: NewsletterPreferencesScreenProps) {
  // The shared settings components receive this whole sheet, so it is memoized to stay the same
  // object until the theme changes.
  const styles = useMemo(() => generateNewsletterStyles(theme), [theme])
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <SettingsSection title={strings.registeredEmailHeader} styles={styles}>
        <Text selectable style={styles.description}>
          {account.email}
        </Text>
      </SettingsSection>
      <SettingsSection title={strings.dailyNewsletterHeader} styles={styles}>
        <SettingsSectionField description={strings.dailyNewsletterDescription} styles={styles}>
          <SettingsSwitch
            label={strings.optInButton}
            value={dailyNewsLetterSubscription(account)}
            save={onNewsletterSubscriptionToggle}
            styles={styles}
          />
        </SettingsSectionField>
      </SettingsSection>
      <SettingsSection title={strings.dailyWeatherNewsletterHeader} styles={styles}>
        <SettingsSectionField description={strings.dailyWeatherNewsletterDescription} styles={styles}>
          <SettingsSwitch
            label={strings.optInButton}
            value={weatherNewsLetterSubscription(account)}
            save={onWeatherNewsletterSubscriptionToggle}
            styles={styles}
          />
        </SettingsSectionField>
      </SettingsSection>
    </ScrollView>
  )
}

/**
 * Translates the names of this screen's theme into those of the shared settings styles, such as
 * `header` into `title`. From the section theme itself just the two colors are taken, so another
 * property added there has no effect until it is passed on here. The shared generator also
 * provides `page` and `content`, which the scroll view uses.
 */
const generateNewsletterStyles = ({ backgroundColor, sectionTheme }: Theme) =>
  generateSettingsStyles({
    backgroundColor,
    section: { backgroundColor: sectionTheme.backgroundColor, borderColor: sectionTheme.borderColor },
    title: sectionTheme.header,
    description: sectionTheme.description,
    toggleLabel: sectionTheme.toggleButtonLabel,
  })
