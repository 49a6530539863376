import { useReturnToComments } from '@/components/commenting'
import { selectSiteSlug } from '@/config'
import { acceptTerms } from '@/data/commenting'
import { useAppSelector } from '@/data/hooks'
import { useUpdateUserAccountMutation } from '@/data/profile'
import { selectScreenNameScreenTheme, useDarkmode } from '@/data/theme'
import { useAppRoute, type SCREENS } from '@/navigation'
import { UpdateScreenNameScreen } from './UpdateScreenNameScreen'
import { BLUE_HIGHLIGHT } from './UpdateScreenNameScreen.styles'

const NAME_TAKEN = 'Screen name already exists'

function explainRefusal(error: unknown): string {
  const { data } = error as { data?: { error?: unknown } }
  return data?.error === NAME_TAKEN ? NAME_TAKEN : 'Something went wrong'
}

/** Asks a reader who wants to comment for a public screen name, then returns to the comments. */
export function ConnectedUpdateScreenNameScreen() {
  const { setHasScreenName, setHasAgreedOpenweb } = useAppRoute<typeof SCREENS.UPDATE_SCREEN_NAME>().params
  const returnToComments = useReturnToComments()
  const [updateUserAccount] = useUpdateUserAccountMutation()
  const theme = useAppSelector(selectScreenNameScreenTheme)
  const isDark = useDarkmode()

  /**
   * By choosing a name, the reader also accepts the terms. If the request fails, the app asks the reader to accept the
   * terms before the next comment.
   */
  async function updateOpenwebTermsStatus() {
    const accept = acceptTerms(new Date())
    const { error } = await updateUserAccount((current) =>
      current.termsAndCondition?.openweb ? undefined : accept(current),
    )
    if (!error) setHasAgreedOpenweb(true)
  }

  async function updateScreenName(nickname: string) {
    const { error } = await updateUserAccount(() => ({ nickname, updated_nickname: 'true' }))
    if (error) return explainRefusal(error)
    setHasScreenName(true)
    await updateOpenwebTermsStatus()
    returnToComments()
  }

  return (
    <UpdateScreenNameScreen
      siteSlug={selectSiteSlug() ?? ''}
      theme={theme}
      highlight={isDark ? theme.legalLink.color : BLUE_HIGHLIGHT}
      updateScreenName={updateScreenName}
    />
  )
}
