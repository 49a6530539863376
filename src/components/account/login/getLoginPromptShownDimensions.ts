import { ActionSource, IdentityPromptType } from '@/data/loginAnalytics'
import type { navigationRef } from '@/navigation'
import { LoginType } from './LoginType'

const promptTypes: Partial<Record<LoginType, string>> = {
  [LoginType.All]: IdentityPromptType.appLoginDrawer,
  [LoginType.Apple]: IdentityPromptType.appleQuickPrompt,
  [LoginType.Google]: IdentityPromptType.googleOneTap,
}

/** Screen names for analytics. Each key is the action source of the screen's sign-in button. */
const screens: Partial<Record<string, string>> = {
  [ActionSource.meScreen]: 'Me',
  [ActionSource.authenticationStartScreen]: 'AuthStartScreen',
}
const actionSourceToContentGroup = (source?: string | null) => ({
  contentGroup: screens[source ?? ''] ?? '',
  contentGroupSection: '',
})

/** Returns the sections in a URL: "news" and "local" for `/news/local/page`, but only "news" for `/news/page`. */
function navUrlToContentGroup(url: string) {
  try {
    const [section = '', subsection = '', page] = new URL(url).pathname.split('/').filter(Boolean)
    return { contentGroup: section, contentGroupSection: page === undefined ? '' : subsection }
  } catch {
    return { contentGroup: '', contentGroupSection: '' }
  }
}

/**
 * Analytics parameters for an opened sign-in sheet: its type, and the sections in the URL of the current screen. If the
 * screen has no URL, the name of the screen whose button opened the sheet replaces the sections.
 */
export function getLoginPromptShownDimensions(
  loginType: LoginType,
  navigation?: Pick<typeof navigationRef, 'getState'>,
  actionSource?: string | null,
) {
  const state = navigation?.getState()
  const { url } = (state?.routes[state.index]?.params ?? {}) as { url?: string }
  return {
    identityPromptType: promptTypes[loginType] ?? '',
    ...(url ? navUrlToContentGroup(url) : actionSourceToContentGroup(actionSource)),
  }
}
