import { selectPlayStoreLink } from '../buildConfig'
import { ActionType, HOLDING_ACTIONS } from '../constants'
import { ld } from '../flagClient'
import { defaultRemoteConfig, type StartUpPrompt } from '../remoteConfig'
import { steady } from './steady'
import { usableItems } from './usableItems'

export const selectVersioningConfigMinAppVersion = () => ld.get('versioningConfigMinAppVersion')
export const selectVersioningConfigIsAppDeprecated = () => ld.get('versioningConfigIsAppDeprecated')

const { versioningConfigModals, ccpaModalConfig, idfaModalConfig } = defaultRemoteConfig

const withUsableButtons = (served: StartUpPrompt | undefined, byDefault: StartUpPrompt): StartUpPrompt => ({
  ...(served ?? byDefault),
  actions: usableItems(served?.actions, byDefault.actions, { unique: [], required: ['text', 'type'] }),
})

/** A notice from which no button led on would lock the reader out of the app. */
function withWayOn(served: StartUpPrompt, byDefault: StartUpPrompt): StartUpPrompt {
  const notice = withUsableButtons(served, byDefault)
  const leadsOn = notice.actions.some(({ type }) => !HOLDING_ACTIONS.includes(type))
  return leadsOn ? notice : { ...notice, actions: byDefault.actions }
}

export const selectDeprecationVersioningConfigModal = steady(() =>
  withUsableButtons(ld.get('versioningConfigModals').deprecation, versioningConfigModals.deprecation),
)

/** The served modal with the store's page on its first button that upgrades. */
export const selectUpgradeVersioningConfigModal = steady(() => {
  const upgrade = withUsableButtons(ld.get('versioningConfigModals').upgrade, versioningConfigModals.upgrade)
  const upgrading = upgrade.actions.find(({ type }) => type === ActionType.UPGRADE)
  const actions = upgrade.actions.map((action) => ({
    ...action,
    url: action === upgrading ? (selectPlayStoreLink() ?? '') : action.url,
  }))
  return { ...upgrade, actions }
})

export const selectCcpaConfig = () => ld.get('ccpaConfig')
export const selectManagePrivacyUrl = () => ld.get('ccpaConfig').managePrivacyUrl
export const selectLocationUrl = () => ld.get('ccpaConfig').locationUrl
export const selectModalEnabled = () => ld.get('ccpaConfig').modalEnabled
export const selectRequiredCountryList = () => ld.get('ccpaConfig').requiredCountryList
export const selectRequiredStateList = () => ld.get('ccpaConfig').requiredStateList
export const selectCcpaModalConfig = steady(() => withWayOn(ld.get('ccpaModalConfig'), ccpaModalConfig))
export const selectIdfaModalConfig = steady(() => withWayOn(ld.get('idfaModalConfig'), idfaModalConfig))
export const selectIdfaPlatforms = () => ld.get('idfaModalConfig').platforms
