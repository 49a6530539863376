import { isNullOrWhitespace } from '@/lib/text'
import { selectTaboolaSlug } from '../buildConfig'
import { ld } from '../flagClient'

export const getTaboolaConfig = (screen?: string) =>
  ld.get(screen === 'weather' ? 'taboolaWeatherScreenConfig' : 'taboolaConfig')

export const selectShouldShowTaboolaTeasers = (screen?: string) =>
  !isNullOrWhitespace(selectTaboolaSlug()) && getTaboolaConfig(screen).enabled

export const selectTaboolaParamsList = (screen?: string) => getTaboolaConfig(screen).params
export const selectTaboolaParamsRC = selectTaboolaParamsList

/** The switch of the stories holds for every screen; only the publisher is the screen's own. */
export const selectTaboolaPublisherId = (screen?: string) =>
  selectShouldShowTaboolaTeasers() ? getTaboolaConfig(screen).androidPublisherPrefix.replace(/-$/, '') : ''
