import { hosts } from '@stations/hosts'
import { ActionType, Platforms } from '../constants'

/** Button of a prompt. `type` determines what it does. With another `style` than "button", it looks like a link. */
export type PromptAction = { text: string; type: ActionType; style: string; url: string }

/** Dialog that can block the app when it starts. */
export type StartUpPrompt = {
  title: string
  body: string
  actions: PromptAction[]
  buttonDirection: 'HORIZONTAL' | 'VERTICAL'
  /** Platforms on which the prompt is shown. Defaults to all platforms. Only `idfaModalConfig` can limit them. */
  platforms?: string[]
}

const button = (text: string, type: ActionType, url: string): PromptAction => ({
  text,
  type,
  style: 'button',
  url,
})

const managePrivacyUrl = `${hosts.corporateSite}/privacy-policy/#do-not-sell-my-info`

const upgrade: StartUpPrompt = {
  title: 'Update Required',
  body: 'Your app needs an update! Please click below to get the latest version',
  actions: [button('UPDATE', ActionType.UPGRADE, hosts.corporateSite)],
  buttonDirection: 'HORIZONTAL',
}

const deprecation: StartUpPrompt = {
  title: 'Your app is no longer supported',
  body: 'Please click below to get the latest version',
  actions: [button('DOWNLOAD', ActionType.DEPRECATE, hosts.corporateSite)],
  buttonDirection: 'HORIZONTAL',
}

const ccpaModalConfig: StartUpPrompt = {
  title: 'Personalized Ads',
  body: 'This app may use device identifiers to serve personalized ads.  You can opt-out of personalized ads from third parties by tapping “Manage Privacy” and following the instructions.  You can also exercise this right at any time through this app’s Settings-> Do Not Sell My Information.',
  actions: [
    button('Read More', ActionType.CCPA_MANAGE, managePrivacyUrl),
    button('Not Now', ActionType.CCPA_DISMISS, ''),
  ],
  buttonDirection: 'VERTICAL',
}

const idfaModalConfig: StartUpPrompt = {
  title: 'Want Better Ads?',
  body: 'This app uses technology for personalized advertising. You will be asked whether to allow tracking in order to deliver relevant advertising to you.',
  actions: [button('Next', ActionType.IDFA, '')],
  platforms: [Platforms.IOS],
  buttonDirection: 'VERTICAL',
}

export const startUpPrompts = {
  /**
   * The upgrade prompt blocks older versions of the app from their next start. If this is not a version number, it
   * blocks all versions.
   */
  versioningConfigMinAppVersion: '1.0.0',
  /** The button of `upgrade` always opens the app's page in the app store, whatever its URL. */
  versioningConfigModals: { upgrade, deprecation },
  ccpaConfig: {
    /** Shows the privacy prompt once, when the app starts. Not with `ffEnableKetch`, which replaces the prompt. */
    modalEnabled: true,
    /** The prompt appears in these countries, in these states, and if the reader's location is unknown. */
    requiredCountryList: [] as string[],
    requiredStateList: ['CA'],
    /** URL of the service that knows the reader's location. */
    locationUrl: `${hosts.gateway}/custparams`,
    /** Has no effect. The buttons of `ccpaModalConfig` have their own URLs. */
    managePrivacyUrl,
  },
  /** The privacy prompt. */
  ccpaModalConfig,
  /**
   * Prompt before the system asks whether the app may track the reader. Android does not ask, so only the browser app
   * can show this prompt, if `platforms` is missing or contains "android".
   */
  idfaModalConfig,
}
