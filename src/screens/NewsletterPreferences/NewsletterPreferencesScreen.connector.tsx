import { useAppSelector } from '@/data/hooks'
import { updateUID } from '@/data/ppid'
import { useFindAccountByIdQuery, useUpdateUserAccountMutation, type MetadataChange } from '@/data/profile'
import { selectNewsletterPreferencesScreenStrings } from '@/data/strings'
import { NewsletterPreferencesScreen } from './NewsletterPreferencesScreen'

const getSubscriptionValue = (isOn: boolean) => (isOn ? 'on' : 'off')

/** Which newsletters the signed-in reader gets. */
export function ConnectedNewsletterPreferencesScreen() {
  const { data: account = {} } = useFindAccountByIdQuery()
  const [updateUserAccount] = useUpdateUserAccountMutation()

  async function change(metadataChange: MetadataChange) {
    const { email } = await updateUserAccount(metadataChange).unwrap()
    if (email) void updateUID(email)
  }

  return (
    <NewsletterPreferencesScreen
      account={account}
      strings={useAppSelector(selectNewsletterPreferencesScreenStrings)}
      subscribeToNewsletter={(isOn) =>
        change(({ nickname = '' }) => ({ nickname, user_newsletter: getSubscriptionValue(isOn) }))
      }
      subscribeToWeatherNewsletter={(isOn) =>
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
