import { LINK_TYPE, type NavigationSection } from '@/data/explore'
import { ERRORS } from '@/lib/errors'
import { isUrlPathInSections } from '@/lib/urls'
import { navigate, SCREENS } from '@/navigation'
import { reportError } from '@/platform/crashReporter'
import { openUrl } from '@/platform/openUrl'
import { Events4, getAnalytics4, Labels } from '@/services/analytics'
import { getSectionRoute, type SectionRouteSettings } from './getSectionRoute'

type OpenSectionSettings = SectionRouteSettings & {
  /** Paths of web pages that open in the system's browser. */
  browserSections: readonly string[]
}

/** Opens a URL outside of the app. Returns false if this fails. */
async function openOutside(url: string): Promise<boolean> {
  try {
    await openUrl(url)
    return true
  } catch (error) {
    reportError(error, ERRORS.OPEN_URL)
    return false
  }
}

function logPress({ url, name }: NavigationSection, station: string) {
  void getAnalytics4().logEvent(
    Events4.Navigation,
    { station, screen_type: SCREENS.EXPLORE, screen: url || SCREENS.EXPLORE },
    { nav_location: url, link_type: 'explore', click_section: Labels.Explore, click_text: name },
  )
}

/** Opens an entry of the Explore menu, in the app or outside of it. */
export async function openSection(section: NavigationSection, settings: OpenSectionSettings): Promise<void> {
  const { url, linkType } = section
  const { station, browserSections } = settings
  logPress(section, station)

  switch (linkType) {
    case LINK_TYPE.SECTION:
      navigate(...getSectionRoute(section, settings))
      break
    case LINK_TYPE.DEEP_LINK:
    case LINK_TYPE.EXTERNAL:
      if (url) await openOutside(url)
      break
    case LINK_TYPE.WEBVIEW:
      if (isUrlPathInSections(url, browserSections) && (await openOutside(url))) break
      navigate(SCREENS.WEB_VIEW, { uri: url ?? '', station })
  }
}
