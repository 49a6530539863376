import { isNullOrWhitespace } from '@/lib/text'
import { selectTaboolaSlug } from '../buildConfig'
import { ld } from '../flagClient'
import { defaultRemoteConfig } from '../remoteConfig'
import { steady } from './steady'

const { taboolaConfig, taboolaWeatherScreenConfig } = defaultRemoteConfig

const ofStories = steady(() => ({ ...taboolaConfig, params: [], ...ld.get('taboolaConfig') }))
const ofWeather = steady(() => ({
  ...taboolaWeatherScreenConfig,
  params: [],
  ...ld.get('taboolaWeatherScreenConfig'),
}))
export const getTaboolaConfig = (screen?: string) => (screen === 'weather' ? ofWeather() : ofStories())

export const selectShouldShowTaboolaTeasers = (screen?: string) =>
  !isNullOrWhitespace(selectTaboolaSlug()) && getTaboolaConfig(screen).enabled

export const selectTaboolaParamsList = (screen?: string) => getTaboolaConfig(screen).params
export const selectTaboolaParamsRC = selectTaboolaParamsList

/** The switch of the stories holds for every screen; only the publisher is the screen's own. */
export const selectTaboolaPublisherId = (screen?: string) =>
  selectShouldShowTaboolaTeasers() ? getTaboolaConfig(screen).androidPublisherPrefix.replace(/-$/, '') : ''
