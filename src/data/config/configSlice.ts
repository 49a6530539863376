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

/** Switches the station's website between the public site and the site of this build's environment, such as QA. */
export function toggleBaseSiteUrl() {
  const current = selectBaseSiteUrl()
  if (!current) return
  const domain = selectAssociatedDomain()
  const environmentUrl = `https://${selectBuildType()}.${domain}`
  setBaseSiteUrl(current === environmentUrl ? `https://${domain}` : environmentUrl)
}

/** Default configuration. Its URLs are used only while `debug.baseUrlOverride` is true. */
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

/** Switches the website, the content and the images between two environments. Only the debug settings use this. */
export const toggleBackend = () => (dispatch: (action: UnknownAction) => unknown) => {
  toggleBaseSiteUrl()
  dispatch(toggleBaseUrlOverride())
}
export const { selectBaseUrl, selectMedia2Url, selectBaseurlOverride } = configSlice.selectors
