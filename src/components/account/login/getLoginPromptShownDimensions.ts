import { ActionSource, IdentityPromptType } from '@/data/loginAnalytics'
import { LoginType } from './LoginType'

const promptTypes: Partial<Record<LoginType, string>> = {
  [LoginType.All]: IdentityPromptType.appLoginDrawer,
  [LoginType.Apple]: IdentityPromptType.appleQuickPrompt,
  [LoginType.Google]: IdentityPromptType.googleOneTap,
}

const screens: Partial<Record<string, string>> = {
  [ActionSource.meScreen]: 'Me',
  [ActionSource.authenticationStartScreen]: 'AuthStartScreen',
}

/** The first two sections of a page's path; its last part names the page itself. */
function navUrlToContentGroup(url: string) {
  try {
    const [section = '', subsection = '', page] = new URL(url).pathname.split('/').filter(Boolean)
    return { contentGroup: section, contentGroupSection: page === undefined ? '' : subsection }
  } catch {
    return { contentGroup: '', contentGroupSection: '' }
  }
}

/** Over what the sign-in sheet came up: the page at `url`, else the screen whose button opened it. */
export const getLoginPromptShownDimensions = (
  loginType: LoginType,
  url: string | undefined,
  actionSource: string | null,
) => ({
  identityPromptType: promptTypes[loginType] ?? '',
  ...(url
    ? navUrlToContentGroup(url)
    : { contentGroup: screens[actionSource ?? ''] ?? '', contentGroupSection: '' }),
})
