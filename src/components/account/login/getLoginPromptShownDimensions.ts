import { ActionSource, IdentityPromptType } from '@/data/loginAnalytics'
import type { navigationRef } from '@/navigation'
import { LoginType } from './LoginType'

const promptTypes: Partial<Record<LoginType, string>> = {
  [LoginType.All]: IdentityPromptType.appLoginDrawer,
  [LoginType.Apple]: IdentityPromptType.appleQuickPrompt,
  [LoginType.Google]: IdentityPromptType.googleOneTap,
}

/** The screens whose buttons open the sheet. */
const screens: Partial<Record<string, string>> = {
  [ActionSource.meScreen]: 'Me',
  [ActionSource.authenticationStartScreen]: 'AuthStartScreen',
}
const actionSourceToContentGroup = (source?: string | null) => ({
  contentGroup: screens[source ?? ''] ?? '',
  contentGroupSection: '',
})

/** The first two sections of a page's path; its last part names the page itself. */
function navUrlToContentGroup(url: string) {
  try {
    const [section = '', subsection = '', page] = new URL(url).pathname.split('/').filter(Boolean)
    return { contentGroup: section, contentGroupSection: page === undefined ? '' : subsection }
  } catch {
    return { contentGroup: '', contentGroupSection: '' }
  }
}

/** Over what the sign-in sheet came up: the page in front, if it has an address, else the screen that opened the sheet. */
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
