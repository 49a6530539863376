/*
 * Toggles whether the active story is saved, and asks for a sign-in first where one is needed. A
 * press either changes the bookmark directly or opens an alert whose accept button signs in and
 * then saves. The icon follows the stored bookmark, not the press, so a failed change needs no
 * undoing. Failures of both paths end in the same handler.
 */
import { useErrorBar } from '@/components/account'
import { IonIcon } from '@/components/kit/icons'
import { selectIdentityTenant } from '@/config'
import { deleteBookmark, saveBookmark, useIsStorySaved } from '@/data/bookmarks'
import { getReaderCredentials } from '@/data/profile'
import { isAuthLoginUserCancellation, loginWithAuth0 } from '@/data/signIn'
import type { Story } from '@/data/story'
import { useIsLoggedIn } from '@/data/user'
import { showAlert } from '@/platform/alert'
import { useIdentity, type Identity } from '@/platform/identity'
import { StoryControl } from './StoryControl'

type SaveStoryButtonProps = {
  theme: {
    saveStoryButtonStyle: { savedStoryColor: string; unsavedStoryColor: string }
    shareButtonIconStyle: { storyScreen: { color: string } }
  }
  activeStory: Story
}

/** Signs the reader in and saves the story. A story that was already saved stays saved. */
async function signInAndSave(story: Story, authorize: Identity['authorize']) {
  // Must finish first. If it fails or is cancelled, the error goes to the caller and nothing is
  // saved.
  await loginWithAuth0({ authorize })
  // Read afresh after the sign-in, because the `user` of the component's last render dates from
  // before it.
  const { userId = '' } = await getReaderCredentials()
  await saveBookmark({ story, userId })
}

/**
 * "Maybe Later" has no handler, so choosing it changes nothing.
 */
const askToSignIn = (onAccept: () => void) =>
  showAlert(
    'Save Story',
    'Sign in or create an account to save and access your saved stories anytime, across devices!',
    [{ text: 'Sign In or Create Account', onPress: onAccept }, { text: 'Maybe Later' }],
  )

export function SaveStoryButton({ theme, activeStory }: SaveStoryButtonProps) {
  const { user, authorize } = useIdentity()
  // Without a configured tenant there is no sign-in to offer, so the story is saved directly, with
  // an empty user id if there is no user. The hook stands first because `&&` could otherwise skip
  // it in some renders, which React does not allow.
  const mustSignIn = !useIsLoggedIn() && selectIdentityTenant() !== undefined
  const isSaved = useIsStorySaved(activeStory.uuid)
  const { savedStoryColor, unsavedStoryColor } = theme.saveStoryButtonStyle

  const errorBar = useErrorBar()
  /** Shows an error, unless the reader has cancelled the sign-in. The button keeps showing the stored state. */
  const handleFailure = (error: unknown) => {
    if (!isAuthLoginUserCancellation(error)) errorBar.show()
  }

  // Removes the message of an earlier failure, then picks the action from the state at the last
  // render: a saved story is deleted, another is saved.
  const press = () => {
    errorBar.hide()
    if (mustSignIn) return askToSignIn(() => signInAndSave(activeStory, authorize).catch(handleFailure))
    const change = isSaved
      ? deleteBookmark(activeStory.uuid)
      : saveBookmark({ story: activeStory, userId: user?.sub ?? '' })
    change.catch(handleFailure)
  }

  return (
    <StoryControl
      testID="save-story-button"
      accessibilityLabel="Save Story"
      accessibilityState={{ selected: isSaved }}
      aria-pressed={isSaved}
      icon={
        <IonIcon
          name={isSaved ? 'bookmark' : 'bookmark-outline'}
          size={24}
          color={isSaved ? savedStoryColor : unsavedStoryColor}
        />
      }
      caption="Save Story"
      captionColor={theme.shareButtonIconStyle.storyScreen.color}
      onPress={press}
    />
  )
}
