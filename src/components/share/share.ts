import { getStrings } from '@/data/strings/getStrings'
import { ERRORS } from '@/lib/errors'
import { reportError } from '@/platform/crashReporter'
import { openShareSheet } from '@/platform/share'
import { Events4, getAnalytics4 } from '@/services/analytics'

type Shared = { url: string; message: string; station: string; screen_type: string; screen: string }

/** Opens the share sheet for the link of a story or video. Reports errors instead of rejecting. */
export async function share({ url, message, station, screen_type, screen }: Shared): Promise<void> {
  try {
    // Pass a function, because "$" has a special meaning in a replacement string.
    const subject = getStrings().share.messageTemplate.replace('<%= url %>', () => url)
    const { isShared } = await openShareSheet({ url, subject, message })
    if (isShared)
      void getAnalytics4().logEvent(Events4.Share, { station, screen, screen_type }, { click_url: url })
  } catch (error) {
    reportError(error, ERRORS.SHARE)
  }
}
