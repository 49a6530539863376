/*
 * Gathers the reader's email, linked account and actions for the account screen. Whether the
 * reader uses single sign-on decides if a linked account is passed on at all.
 */
import { useAppSelector } from '@/data/hooks'
import { useFindAccountByIdQuery } from '@/data/profile'
import { selectManageAccountScreenTheme } from '@/data/theme'
import { useIsSSO, useOwnEmail } from '@/data/user'
import { SCREENS, useAppNavigation } from '@/navigation'
import { getLinkedAccountDisplayName } from './getLinkedAccountDisplayName'
import { ManageAccountScreen } from './ManageAccountScreen'
import { useAccountDeletion } from './useAccountDeletion'

export function ConnectedManageAccountScreen() {
  const navigation = useAppNavigation()
  // The account is undefined until the query has data. A single sign-on reader then sees the
  // general name "Linked account", not the password row.
  const { data: account } = useFindAccountByIdQuery()
  const isSSO = useIsSSO()

  return (
    <ManageAccountScreen
      theme={useAppSelector(selectManageAccountScreenTheme)}
      email={useOwnEmail()}
      linkedAccount={isSSO ? getLinkedAccountDisplayName(account) : undefined}
      changePassword={() => navigation.navigate(SCREENS.CHANGE_PASSWORD)}
      openNewsletters={() => navigation.navigate(SCREENS.NEWSLETTER_PREFERENCES)}
      deleteAccount={useAccountDeletion()}
    />
  )
}
