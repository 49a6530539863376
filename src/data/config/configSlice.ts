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

/** Moves the station's site between its address in this build's environment and its public one. */
function moveBaseSiteUrl() {
  const current = selectBaseSiteUrl()
  if (!current) return
  const domain = selectAssociatedDomain()
  const environmentUrl = `https://${selectBuildType()}.${domain}`
  setBaseSiteUrl(current === environmentUrl ? `https://${domain}` : environmentUrl)
}

/** The developer's switch between the backend that the flag service names and the public one. */
export const configSlice = createAppSlice({
  name: NAMESPACE,
  initialState: defaultRemoteConfig,
  reducers: (create) => ({
    toggleBaseSiteUrl: create.reducer(() => moveBaseSiteUrl()),
    toggleBaseUrlOverride: create.reducer(({ debug }) => {
      debug.baseUrlOverride = !debug.baseUrlOverride
    }),
    toggleBackend: create.reducer(({ debug }) => {
      moveBaseSiteUrl()
      debug.baseUrlOverride = !debug.baseUrlOverride
    }),
  }),
  selectors: {
    selectBaseurlOverride: ({ debug }) => debug.baseUrlOverride,
    selectBaseUrl: ({ debug, baseUrl }) => (debug.baseUrlOverride ? baseUrl : selectLDBaseUrl()),
    selectMedia2Url: ({ debug, media2Url }) => (debug.baseUrlOverride ? media2Url : selectLDMedia2Url()),
  },
})

export const { toggleBaseSiteUrl, toggleBaseUrlOverride, toggleBackend } = configSlice.actions
export const { selectBaseUrl, selectMedia2Url, selectBaseurlOverride } = configSlice.selectors
