import { ActionSource, IdentityPromptType } from '@/data/loginAnalytics'
import type { navigationRef } from '@/navigation'
import { LoginType } from './LoginType'

const promptTypes: Partial<Record<LoginType, string>> = {
  [LoginType.All]: IdentityPromptType.appLoginDrawer,
  [LoginType.Apple]: IdentityPromptType.appleQuickPrompt,
  [LoginType.Google]: IdentityPromptType.googleOneTap,
}

/** Names of the screens with a button that opens the sign-in sheet, by action source. */
const screens: Partial<Record<string, string>> = {
  [ActionSource.meScreen]: 'Me',
  [ActionSource.authenticationStartScreen]: 'AuthStartScreen',
}
const actionSourceToContentGroup = (source?: string | null) => ({
  contentGroup: screens[source ?? ''] ?? '',
  contentGroupSection: '',
})

/** Uses the first two path segments as sections. If there are only two, the second names the page and is skipped. */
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
 * screen has no URL, its name replaces the sections.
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
