import type { UnknownAction } from '@reduxjs/toolkit'
import {
  defaultRemoteConfig,
  selectAssociatedDomain,
  selectBaseSiteUrl,
  selectBuildType,
  selectLDBaseUrl,
  selectLDMedia2Url,
  setBaseSiteUrl,
} from '@/config'
import { createAppSlice } from '../createAppSlice'

export const NAMESPACE = '@config'

/** Moves the station's site, which the store does not hold, between this build's environment and the public one. */
export function toggleBaseSiteUrl() {
  const current = selectBaseSiteUrl()
  if (!current) return
  const domain = selectAssociatedDomain()
  const environmentUrl = `https://${selectBuildType()}.${domain}`
  setBaseSiteUrl(current === environmentUrl ? `https://${domain}` : environmentUrl)
}

/** From which backend the content comes: the one that the flag service names, or the public one. */
export const configSlice = createAppSlice({
  name: NAMESPACE,
  initialState: defaultRemoteConfig,
  reducers: (create) => ({
    toggleBaseUrlOverride: create.reducer(({ debug }) => {
      debug.baseUrlOverride = !debug.baseUrlOverride
    }),
  }),
  selectors: {
    selectBaseurlOverride: ({ debug }) => debug.baseUrlOverride,
    selectBaseUrl: ({ debug, baseUrl }) => (debug.baseUrlOverride ? baseUrl : selectLDBaseUrl()),
    selectMedia2Url: ({ debug, media2Url }) => (debug.baseUrlOverride ? media2Url : selectLDMedia2Url()),
  },
})

export const { toggleBaseUrlOverride } = configSlice.actions

/** The developer's switch: site, content and images move together. */
export const toggleBackend = () => (dispatch: (action: UnknownAction) => unknown) => {
  toggleBaseSiteUrl()
  dispatch(toggleBaseUrlOverride())
}
export const { selectBaseUrl, selectMedia2Url, selectBaseurlOverride } = configSlice.selectors
