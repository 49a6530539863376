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
  /** The app invites the reader to sign in at most this many times. */
  userRegistrationLaunchLimit: 2,
  /** With 10, the invitation appears at the first, 10th, 20th, … start of the app, until the limit is reached. */
  userRegistrationLaunchGap: 10,
  loginDrawerCooldownDays: 7,
}
