import { useReturnToComments } from '@/components/commenting'
import { acceptTerms } from '@/data/commenting'
import { useAppSelector } from '@/data/hooks'
import { useUpdateUserAccountMutation } from '@/data/profile'
import { selectOpenWebTCTheme } from '@/data/theme'
import { useAppRoute, type SCREENS } from '@/navigation'
import { OpenwebTC } from './OpenwebTC'

/** Asks a reader who wants to comment to accept the comment service's terms, then returns to the comments. */
export function ConnectedOpenwebTC() {
  const { setHasAgreedOpenweb } = useAppRoute<typeof SCREENS.OPENWEB_TC>().params
  const returnToComments = useReturnToComments()
  const [updateUserAccount] = useUpdateUserAccountMutation()

  async function accept() {
    await updateUserAccount(acceptTerms(new Date())).unwrap()
    setHasAgreedOpenweb(true)
    returnToComments()
  }

  return <OpenwebTC theme={useAppSelector(selectOpenWebTCTheme)} accept={accept} />
}
