/*
 * Joins the Me tab to the store, the navigation and the platform services, so that MeScreen itself
 * gets its data and actions as props. Store values flow down through selectors, and presses come
 * back up through `open`, `showPrivacyChoices` and `signOut`. Mounting this component also starts
 * the effect inside useSignOut, which can sign the reader out without a press.
 */
import { selectFfEnableKetch, selectMeScreenAssets, selectUserRegistrationFlowFlag } from '@/config'
import { useAppSelector } from '@/data/hooks'
import { selectMeScreenStrings } from '@/data/strings'
import { selectMeScreenTheme } from '@/data/theme'
import { useIsLoggedIn, useOwnAccount } from '@/data/user'
import { SCREENS, useAppNavigation } from '@/navigation'
import { consentService } from '@/platform/consent'
import { Screens4, useAnalyticsScreenView } from '@/services/analytics'
import { MeScreen } from './MeScreen'
import { useSignOut } from './useSignOut'

export function ConnectedMeScreen() {
  const navigation = useAppNavigation()
  useAnalyticsScreenView({
    screen_type: SCREENS.ME,
    screen_name: Screens4.me,
    screen_class: '/account',
  })

  // Several hooks are called right in the props. They must stay unconditional, because React
  // matches hooks by their call order.
  return (
    <MeScreen
      theme={useAppSelector(selectMeScreenTheme)}
      strings={useAppSelector(selectMeScreenStrings)}
      assets={useAppSelector(selectMeScreenAssets)}
      ffUserRegistration={useAppSelector(selectUserRegistrationFlowFlag)}
      ffEnableKetch={useAppSelector(selectFfEnableKetch)}
      isLoggedIn={useIsLoggedIn()}
      // Don't use the profile service's cached response, which is cleared even if the reader cancels the sign-out.
      account={useOwnAccount()}
      open={(screen) => navigation.navigate(screen)}
      showPrivacyChoices={consentService.showPreferenceExperience}
      signOut={useSignOut()}
    />
  )
}
