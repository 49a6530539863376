/*
 * Combines values from the flag service with the bundled defaults for the reader's account
 * screens, the sign-in and the experiments. The link selectors read their templates through
 * `selectMeScreenConfig`, so they get the same merged values as the screen itself. The image
 * selectors build their URLs from the common asset path when they run, not when the module loads.
 */
import { numberInText } from '@/lib/parsers'
import { replaceTemplateValue } from '@/lib/urls'
import { faqOrContactTemplate, surveyTemplate } from '../constants'
import { constructDomainName } from '../stationDomains'
import { ld } from '../flagClient'
import { defaultRemoteConfig } from '../remoteConfig'
import { selectCommonPath } from './assets'
import { fileUrls } from './fileUrls'
import { memoizeSelector } from './memoizeSelector'

const { meScreenConfig, loginConfig } = defaultRemoteConfig

/**
 * Later spreads win, and a served nested object replaces the default one as a whole. If the
 * service sends no `stationsWithSurvey`, the list is empty, whatever the bundled default contains.
 */
export const selectMeScreenConfig = memoizeSelector(() => ({
  ...meScreenConfig,
  stationsWithSurvey: [],
  ...ld.get('meScreenConfig'),
}))
export const selectMeScreenStationsWithSurvey = () => selectMeScreenConfig().stationsWithSurvey
export const selectMeScreenSurveyLink = (callLetters: string) =>
  replaceTemplateValue(selectMeScreenConfig().surveyUrlTemplate, surveyTemplate, callLetters)
export const selectMeScreenContactLink = (siteSlug: string) =>
  replaceTemplateValue(
    selectMeScreenConfig().contactUrlTemplate,
    faqOrContactTemplate,
    constructDomainName(siteSlug),
  )

/**
 * Merges icon by icon, so the service can replace one icon and leave the others at their defaults.
 * Other fields of `loginConfig` are not passed on.
 */
export const selectLoginConfig = memoizeSelector(() => ({
  icons: { ...loginConfig.icons, ...ld.get('loginConfig').icons },
}))
export const selectUserRegistrationLaunchLimit = () => ld.get('userRegistrationLaunchLimit')
export const selectUserRegistrationLaunchGap = () => ld.get('userRegistrationLaunchGap')
export const selectLoginDrawerCooldownDays = () => ld.get('loginDrawerCooldownDays')
/** Removes groups without a name, because an installation stores its group's name. A missing percentage counts as 0. */
export const selectExperimentConfig = memoizeSelector(() => {
  const { groups = [], ...served } = ld.get('experimentConfig')
  // Without served values, no experiment is running. `groups` comes last because it needs the
  // filtered list.
  return {
    isExperimentRunning: false,
    name: '',
    ...served,
    groups: groups
      .filter(({ name }) => name)
      .map((group) => ({ ...group, percentage: numberInText(group.percentage) ?? 0 })),
  }
})

export const selectMeScreenAssets = memoizeSelector(() =>
  fileUrls(`${selectCommonPath()}/graphics/me`, {
    settingsSvg: 'settings.svg',
    surveySvg: 'survey.svg',
    policySvg: 'policy.svg',
    manageAccountSvg: 'manage-account.svg',
    newsletterSvg: 'newsletter.svg',
    signOutSvg: 'sign-out.svg',
    helpSvg: 'help.svg',
    privacyChoicesSvg: 'CCPA.svg',
  }),
)
export const selectUserRegistrationAssets = memoizeSelector(() =>
  fileUrls(`${selectCommonPath()}/graphics/user-registration`, { emailSvg: 'email.svg' }),
)
