/*
 * Supplies the newsletter screen with the account, texts and theme, and turns its two switches
 * into account updates. Each toggle builds a metadata change, which goes through one mutation.
 */
import { useRequiredAccount } from '@/components/account'
import { useAppSelector } from '@/data/hooks'
import { useUpdateUserAccountMutation, type MetadataChange } from '@/data/profile'
import { selectNewsletterPreferencesScreenStrings } from '@/data/strings'
import { selectNewsletterPreferencesScreenTheme } from '@/data/theme'
import { NewsletterPreferencesScreen } from './NewsletterPreferencesScreen'

const getSubscriptionValue = (isOn: boolean) => (isOn ? 'on' : 'off')

export function ConnectedNewsletterPreferencesScreen() {
  const account = useRequiredAccount()
  const [updateUserAccount] = useUpdateUserAccountMutation()

  // `unwrap` makes the promise reject if the update fails. Without it the mutation would resolve
  // with an error object, and the switch would take the failure for a success.
  const change = (metadataChange: MetadataChange) => updateUserAccount(metadataChange).unwrap()

  // Both changes are functions of the current metadata, and they send existing fields back along
  // with the new value. A missing field goes out as an empty string.
  return (
    <NewsletterPreferencesScreen
      account={account ?? {}}
      strings={useAppSelector(selectNewsletterPreferencesScreenStrings)}
      theme={useAppSelector(selectNewsletterPreferencesScreenTheme)}
      onNewsletterSubscriptionToggle={(isOn) =>
        change(({ nickname = '' }) => ({ nickname, user_newsletter: getSubscriptionValue(isOn) }))
      }
      onWeatherNewsletterSubscriptionToggle={(isOn) =>
        change(({ nickname = '', first = '', custom_picture = '' }) => ({
          nickname,
          first,
          custom_picture,
          user_weathernewsletter: getSubscriptionValue(isOn),
        }))
      }
    />
  )
}
