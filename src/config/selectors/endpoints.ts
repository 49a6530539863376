import { normalize } from '@/lib/urls'
import { selectFlavor } from '../buildConfig'
import { defaultRemoteConfig } from '../remoteConfig'
import { ld } from '../flagClient'
import { selectAssetsBaseUrl } from './assets'
import { withDefaults } from './withDefaults'

/**
 * All values from the flag service, even if there are none yet. Returns the defaults only if the service's client has
 * no set of values at all.
 */
export const getConfig = () => ld.getAll() ?? defaultRemoteConfig

export const selectConfigId = () => ld.get('configId')
export const selectLDBaseUrl = () => ld.get('baseUrl')
export const selectLDMedia2Url = () => ld.get('media2Url')
export const selectApiImageHost = () => ld.get('apiImageHost')
export const selectWeatherZipcodeService = () => ld.get('weatherZipcodeService')
export const selectCommentCountDomain = () => ld.get('commentCountDomain')
export const selectWatchBaseUrls = withDefaults('watchBaseUrl')
export const selectAlertApiPath = () => ld.get('alertApiPath')
export const selectNavigationPath = (name: string): string | undefined =>
  (ld.get('navigationPaths') as Record<string, string>)[name]

/** The path is read from the store's copy of the defaults, so the flag service can't change it. */
export const selectExploreDataUrl = (state: { '@config': { exploreDataPath: string } }) =>
  selectAssetsBaseUrl() + normalize(`/flavors/${selectFlavor()}/${state['@config'].exploreDataPath}`)
