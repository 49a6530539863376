import { isNullOrWhitespace } from '@/lib/text'
import { selectTaboolaSlug } from '../buildConfig'
import { ld } from '../flagClient'
import { defaultRemoteConfig } from '../remoteConfig'
import { memoizeSelector } from './memoizeSelector'
import { completeItems } from './usableItems'

/**
 * Removes rows without a placement or mode, because requests to the recommendation service need both. If the service
 * sends settings without `enabled`, there are no recommendations.
 */
const withUsableRows = (key: 'taboolaConfig' | 'taboolaWeatherScreenConfig') =>
  memoizeSelector(() => {
    const { params = [], ...served } = ld.get(key)
    const byDefault = defaultRemoteConfig[key]
    return {
      ...byDefault,
      enabled: false,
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

/** Publisher id for a screen's recommendations. Empty for all screens if those for stories are disabled. */
export const selectTaboolaPublisherId = (screen?: string) =>
  selectShouldShowTaboolaTeasers() ? getTaboolaConfig(screen).androidPublisherPrefix.replace(/-$/, '') : ''
