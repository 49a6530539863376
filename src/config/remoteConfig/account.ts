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
  /**
   * The app opens with an invitation to sign in at its first start, and then at every `userRegistrationLaunchGap`th
   * start, until the invitation has been due `userRegistrationLaunchLimit` times.
   */
  userRegistrationLaunchLimit: 2,
  userRegistrationLaunchGap: 10,
  loginDrawerCooldownDays: 7,
}
