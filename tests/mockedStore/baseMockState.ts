import { DEFAULT_WATCH_DEFAULT_SECTIONS, DEFAULT_WATCH_SECTIONS } from '@/config/remoteConfig/watchSections'
import { SOURCE } from '@/data/debug'
import { usEnglishStrings } from '@/theme/usEnglishStrings'
import { demo } from '@stations/demo'
import { hosts } from '@stations/hosts'

/**
 * Only the strings listed here are copied into the mock, so a test that needs another one has to
 * supply it.
 */
const { messageTemplate } = usEnglishStrings.strings.share
const { sponsored, advertisement } = usEnglishStrings.strings.teaserCards
const { broughtToYouBy } = usEnglishStrings.strings.sponsorshipPill
const { siteSlug } = demo.config
const contentDomain = new URL(hosts.content).host

/**
 * Mocked stores merge these values into the app's state. They describe a developer build with built-in videos and
 * stories.
 */
export const baseMockState = {
  '@extensions': { appInitComplete: false, splashAdRendered: true },
  '@strings': {
    strings: {
      share: { messageTemplate },
      teaserCards: { sponsored, advertisement },
      sponsorshipPill: { broughtToYouBy },
    },
  },
  '@config': {
    buildConfig: {
      BASE_SITE_URL: hosts.content,
      ASSOCIATED_DOMAIN: contentDomain,
      BUILD_TYPE: contentDomain.split('.')[0],
      SITE_SLUG: siteSlug,
      DISPLAY_NAME: siteSlug,
      FLAVOR: 'KPAL',
      CFBundleShortVersionString: '1.0.0',
      VERSION_NAME: '1.0.0',
    },
    watchDefaultSections: DEFAULT_WATCH_DEFAULT_SECTIONS,
    watchSections: DEFAULT_WATCH_SECTIONS,
  },
  '@debug': {
    isDebugging: true,
    overrideAdUnitRoot: true,
    adUnitRootOverride: '1234/Quillmark/News_App',
    watchTeaserResponseCode: 200,
    shouldUseWatchTeaserResponse: false,
    watchSource: SOURCE.MOCK,
    daiEnabledOverride: true,
    exploreSectionSource: SOURCE.NETWORK,
    storySource: SOURCE.MOCK,
    baseUrl: hosts.content,
  },
  '@watch': {
    jumpToStream: 'Live Broadcast',
    playbackQueueSectionName: null,
    watchAutoplayNextEnabled: true,
  },
  '@PPID': { ppid: '5b0c1f7e-2d84-4c3a-9e61-7fd0a2b4c8e3' },
  '@notifications': { initialized: true },
}
