import { hosts } from '@stations/hosts'
import { asset } from './asset'

/** Settings for sign-in, the Me screen and comments. */
export const account = {
  loginConfig: { icons: { email: asset('/common/graphics/user-registration/continue-with-email.svg') } },
  meScreenConfig: {
    stationsWithSurvey: ['kpal', 'kwzq', 'kzqd', 'wjqv'],
    surveyUrlTemplate: `${hosts.surveys}/app-feedback?{{STATION}}={{STATION}}`,
    contactUrlTemplate: '{{domain}}/station/contact',
  },
  openWebTC: {
    terms: {
      title: 'Terms & Conditions',
      url: `${hosts.commentsSite}/legal-and-privacy/terms-of-use/`,
    },
    privacy: { title: 'Privacy Policy', url: `${hosts.commentsSite}/legal-and-privacy/privacy/` },
  },
  spotId: '',
  /** Maximum number of starts of the app at which an invitation to sign in is due. */
  userRegistrationLaunchLimit: 2,
  /** The invitation is due at the first start, and at every start whose number is a multiple of this gap. */
  userRegistrationLaunchGap: 10,
  loginDrawerCooldownDays: 7,
}
