import { hosts } from '@stations/hosts'
import { asset } from './asset'

/** Settings for sign-in, the Me screen and comments. */
export const account = {
  /** Icon of the button for e-mail in the sign-in sheet. See `ffAppleLogin`. */
  loginConfig: { icons: { email: asset('/common/graphics/user-registration/continue-with-email.svg') } },
  meScreenConfig: {
    /** Stations whose readers see the survey on the screen "Help & Support". */
    stationsWithSurvey: ['kpal', 'kwzq', 'kzqd', 'wjqv'],
    /** The app replaces `{{STATION}}` by the station's id in lower case. */
    surveyUrlTemplate: `${hosts.surveys}/app-feedback?{{STATION}}={{STATION}}`,
    /** The app replaces `{{domain}}` by the URL of the station's website. */
    contactUrlTemplate: '{{domain}}/station/contact',
  },
  /** Links to the terms of the comment service. The flag service can't change them. */
  openWebTC: {
    terms: {
      title: 'Terms & Conditions',
      url: `${hosts.commentsSite}/legal-and-privacy/terms-of-use/`,
    },
    privacy: { title: 'Privacy Policy', url: `${hosts.commentsSite}/legal-and-privacy/privacy/` },
  },
  /**
   * The app invites the reader to sign in at most this many times, but always at its first start. See
   * `ffUserRegistrationPrompt`.
   */
  userRegistrationLaunchLimit: 2,
  /** With 10, the invitation appears at the first, 10th, 20th, … start of the app, until the limit is reached. */
  userRegistrationLaunchGap: 10,

  // These settings have no effect. They stay because the saved values of the stations still contain them.
  spotId: '',
  loginDrawerCooldownDays: 7,
}
