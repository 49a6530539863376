import { hosts } from '@stations/hosts'
import { asset } from './asset'

export type SettingsItem = {
  /** Key of the item's URL in `settingsConfigValues`. */
  id: string
  /**
   * A `LINK` opens in the browser, a `WEBVIEW` in the app. A `KETCH_PROMPT` opens the consent form, and needs
   * `ffEnableKetch`. The app does not show the other types.
   */
  type: 'INFO' | 'LINK' | 'TOGGLE' | 'WEBVIEW' | 'KETCH_PROMPT'
  title: string
  /** Has no effect. */
  description: string
  /**
   * The item is visible if this key is true in `settingsFeatureFlags`. Don't rename "terms-and-conditions-btn" and
   * "privacy-policy-btn", because the sign-in sheet finds its links by these keys.
   */
  ffKey: string
  /** Has no effect. */
  analyticsLabel: string
  /** Items with a lower number come first. */
  order: number
}

const settingsConfig: SettingsItem[] = [
  {
    id: '086ca86a-7612-4997-a123-ba4d19bb8e3f',
    type: 'LINK',
    title: 'Copyright',
    description: "Links to station's Copyright web page",
    ffKey: 'copyright-btn',
    analyticsLabel: 'Copyright',
    order: 2,
  },
  {
    id: 'cc61e675-1622-4b34-b71f-5e3a8eab74c9',
    type: 'LINK',
    title: 'Terms and Conditions',
    description: "Links to station's Terms & Conditions web page",
    ffKey: 'terms-and-conditions-btn',
    analyticsLabel: 'Terms and Conditions',
    order: 3,
  },
  {
    id: 'cc61e675-1622-4b34-b71f-5e3a8eab74f0',
    type: 'LINK',
    title: 'OpenWeb Terms and Conditions',
    description: "Links to OpenWeb's Terms & Conditions web page",
    ffKey: 'openweb-terms-and-conditions-btn',
    analyticsLabel: 'OpenWeb Terms and Conditions',
    order: 4,
  },
  {
    id: 'ab377c48-52ae-47a5-9fbf-821c51beea7b',
    type: 'LINK',
    title: 'Privacy Policy',
    description: "Links to station's Privacy Policy web page",
    ffKey: 'privacy-policy-btn',
    analyticsLabel: 'Privacy',
    order: 5,
  },
  {
    id: 'f74e9d91-b831-4f5f-8b30-5a0b29dc683c',
    type: 'KETCH_PROMPT',
    title: 'Your Privacy Choices',
    description: 'Prompts the Ketch consent preferences form',
    ffKey: 'privacy-choices-btn',
    analyticsLabel: 'Your Privacy Choices',
    order: 6,
  },
  {
    id: 'ec4d1d9b-827d-4f3c-a07f-38efaad676d1',
    type: 'LINK',
    title: 'Do Not Sell or Share',
    description: "Links to station's Do Not Sell or Share web page",
    ffKey: 'do-not-sell-btn',
    analyticsLabel: 'Do Not Sell or Share',
    order: 7,
  },
  {
    id: '1de745a5-e0d7-4744-b8e7-df91679f6e26',
    type: 'LINK',
    title: 'Licenses',
    description: 'Links to app licenses',
    ffKey: 'licenses-btn',
    analyticsLabel: 'Licenses',
    order: 8,
  },
  {
    id: '2f1a67dc-2595-11ed-861d-0242ac120002',
    type: 'WEBVIEW',
    title: 'Contact Us',
    description: "Links to station's Contact web page",
    ffKey: 'contact-us',
    analyticsLabel: 'Contact Us',
    order: 9,
  },
]

/**
 * URLs that the items open, by item id. The app replaces `{{siteSlug}}` by the domain name of the station's website,
 * without ".com" or ".tv".
 */
const settingsConfigValues: Record<string, string> = {
  '086ca86a-7612-4997-a123-ba4d19bb8e3f': `${hosts.corporateSite}/copyright/`,
  'cc61e675-1622-4b34-b71f-5e3a8eab74c9': `${hosts.corporateSite}/terms-conditions/`,
  'cc61e675-1622-4b34-b71f-5e3a8eab74f0': `${hosts.commentsSite}/legal-and-privacy/terms-of-use/`,
  'ab377c48-52ae-47a5-9fbf-821c51beea7b': `${hosts.corporateSite}/privacy-policy/`,
  'ec4d1d9b-827d-4f3c-a07f-38efaad676d1': `${hosts.corporateSite}/trust-arc/`,
  '1de745a5-e0d7-4744-b8e7-df91679f6e26': asset('/common/licenses/index.html'),
  '2f1a67dc-2595-11ed-861d-0242ac120002': 'https://{{siteSlug}}.com/Station/Contact',
}

const settingsFeatureFlags: Record<string, boolean> = {
  'terms-and-conditions-btn': true,
  'copyright-btn': true,
  'do-not-sell-btn': true,
  'privacy-policy-btn': true,
  'privacy-choices-btn': true,
  'licenses-btn': true,
  'contact-us': true,
  'openweb-terms-and-conditions-btn': true,
}

/** Settings of the screen with the legal notices. Except for the version's label, changes apply from the next start. */
export const settings = {
  settingsConfig,
  settingsConfigValues,
  settingsFeatureFlags,
  /** Text before the version number of the app. */
  settingsVersionText: 'Brakmont Digital Version Number',
}
