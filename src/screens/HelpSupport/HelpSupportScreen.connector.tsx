/*
 * Works out which contact options the station has and where they lead. Both the survey and the
 * contact page open through one helper in the in-app web view, and the screen gets ready-made
 * callbacks.
 */
import {
  selectFlavor,
  selectMeScreenContactLink,
  selectMeScreenStationsWithSurvey,
  selectMeScreenSurveyLink,
  selectSiteSlug,
} from '@/config'
import { useAppSelector } from '@/data/hooks'
import { selectHelpSupportScreenStrings } from '@/data/strings'
import { selectHelpSupportScreenTheme } from '@/data/theme'
import { SCREENS, useAppNavigation } from '@/navigation'
import { HelpSupportScreen } from './HelpSupportScreen'

/** Lists the ways to contact the station. */
export function ConnectedHelpSupportScreen() {
  const navigation = useAppNavigation()
  const station = selectFlavor()
  const stationsWithSurvey = useAppSelector(selectMeScreenStationsWithSurvey)
  const openPage = (uri: string) => navigation.navigate(SCREENS.WEB_VIEW, { uri, station })

  // Only the configured names are lowercased, so "KPAL" in the list matches the station "kpal".
  // The station must already be in lower case, or the survey row stays hidden.
  return (
    <HelpSupportScreen
      hasSurvey={stationsWithSurvey.some((name) => name.toLowerCase() === station)}
      openSurvey={() => openPage(selectMeScreenSurveyLink(station))}
      openContactPage={() => openPage(selectMeScreenContactLink(selectSiteSlug() ?? ''))}
      strings={useAppSelector(selectHelpSupportScreenStrings)}
      theme={useAppSelector(selectHelpSupportScreenTheme)}
    />
  )
}
