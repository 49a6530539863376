import { isNullOrWhitespace } from '@/lib/text'
import { selectTaboolaSlug } from '../buildConfig'
import { ld } from '../flagClient'
import { defaultRemoteConfig } from '../remoteConfig'
import { steady } from './steady'
import { completeItems } from './usableItems'

/** The service is asked for each row by its name and its look. */
const withUsableRows = (key: 'taboolaConfig' | 'taboolaWeatherScreenConfig') =>
  steady(() => {
    const { params = [], ...served } = ld.get(key)
    const byDefault = defaultRemoteConfig[key]
    return {
      ...byDefault,
      ...served,
      params: completeItems(params, byDefault.params, ['placement', 'mode']),
    }
  })
const ofStories = withUsableRows('taboolaConfig')
const ofWeather = withUsableRows('taboolaWeatherScreenConfig')
export const getTaboolaConfig = (screen?: string) => (screen === 'weather' ? ofWeather() : ofStories())

export const selectShouldShowTaboolaTeasers = (screen?: string) =>
  !isNullOrWhitespace(selectTaboolaSlug()) && getTaboolaConfig(screen).enabled

export const selectTaboolaParamsList = (screen?: string) => getTaboolaConfig(screen).params
export const selectTaboolaParamsRC = selectTaboolaParamsList

/** The switch of the stories holds for every screen; only the publisher is the screen's own. */
export const selectTaboolaPublisherId = (screen?: string) =>
  selectShouldShowTaboolaTeasers() ? getTaboolaConfig(screen).androidPublisherPrefix.replace(/-$/, '') : ''
