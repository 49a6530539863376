/*
 * Supplies the form with the account, texts and theme, and saves what the reader has edited. After
 * a successful save it returns to the Me tab and confirms with a message.
 */
import { useRequiredAccount } from '@/components/account'
import { showSnackBar } from '@/components/kit/snackBar'
import { useAppSelector } from '@/data/hooks'
import { useUpdateUserAccountMutation } from '@/data/profile'
import { selectEditProfileScreenStrings, SNACKBAR_STRING_OPTIONS } from '@/data/strings'
import { selectEditProfileScreenTheme } from '@/data/theme'
import { useIsSSO } from '@/data/user'
import { SCREENS, useAppNavigation } from '@/navigation'
import { EditProfileScreen, type EditedNames } from './EditProfileScreen'

/** Lets the signed-in reader edit their first and last name. */
export function ConnectedEditProfileScreen() {
  const navigation = useAppNavigation()
  const account = useRequiredAccount()
  const [updateUserAccount] = useUpdateUserAccountMutation()

  async function editUserProfile(edited: EditedNames) {
    // The edited names are spread last and win over the stored ones. With "Robin Hale" stored and
    // only the first name edited to "Robyn", "Robyn Hale" is saved. A failure makes `unwrap`
    // throw, which skips the navigation and the message.
    await updateUserAccount(({ first = '', last = '', nickname = '' }) => ({
      first,
      last,
      nickname,
      ...edited,
    })).unwrap()
    // A reader who has already left the screen is not moved, but still gets the message.
    if (navigation.isFocused()) navigation.navigate(SCREENS.ME)
    showSnackBar({
      prefixLabel: SNACKBAR_STRING_OPTIONS.SUCCESS_LABEL,
      message: SNACKBAR_STRING_OPTIONS.EDIT_PROFILE_SUCCESS,
      closeText: SNACKBAR_STRING_OPTIONS.SUCCESS_CLOSE_BUTTON,
      isSuccessMessage: true,
      shouldAutoDismiss: true,
      isActionResult: true,
    })
  }

  return (
    <EditProfileScreen
      account={account}
      isSSO={useIsSSO()}
      strings={useAppSelector(selectEditProfileScreenStrings)}
      theme={useAppSelector(selectEditProfileScreenTheme)}
      editUserProfile={editUserProfile}
    />
  )
}
