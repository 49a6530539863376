import { useAppSelector } from '@/data/hooks'
import { useFindAccountByIdQuery, useUpdateUserAccountMutation, type MetadataChange } from '@/data/profile'
import { selectNewsletterPreferencesScreenStrings } from '@/data/strings'
import { renewAdIdentity } from '@/data/user'
import { NewsletterPreferencesScreen } from './NewsletterPreferencesScreen'

const getSubscriptionValue = (isOn: boolean) => (isOn ? 'on' : 'off')

/** Which newsletters the signed-in reader gets. */
export function ConnectedNewsletterPreferencesScreen() {
  const { data: account = {} } = useFindAccountByIdQuery()
  const [updateUserAccount] = useUpdateUserAccountMutation()

  const change = async (metadataChange: MetadataChange) =>
    void renewAdIdentity(await updateUserAccount(metadataChange).unwrap())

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
