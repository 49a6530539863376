import { selectPlayStoreLink } from '../buildConfig'
import { ActionType } from '../constants'
import { ld } from '../flagClient'
import { defaultRemoteConfig } from '../remoteConfig'

export const selectVersioningConfigMinAppVersion = () => ld.get('versioningConfigMinAppVersion')
export const selectVersioningConfigIsAppDeprecated = () => ld.get('versioningConfigIsAppDeprecated')
export const selectDeprecationVersioningConfigModal = () => ld.get('versioningConfigModals').deprecation
/** The served modal with the store's page on its first button that upgrades. */
export function selectUpgradeVersioningConfigModal() {
  const byDefault = defaultRemoteConfig.versioningConfigModals.upgrade
  const { upgrade = byDefault } = ld.get('versioningConfigModals')
  const { actions: served = byDefault.actions } = upgrade
  const upgrading = served.find(({ type }) => type === ActionType.UPGRADE)
  const actions = served.map((action) => ({
    ...action,
    url: action === upgrading ? (selectPlayStoreLink() ?? '') : action.url,
  }))
  return { ...upgrade, actions }
}

export const selectCcpaConfig = () => ld.get('ccpaConfig')
export const selectManagePrivacyUrl = () => ld.get('ccpaConfig').managePrivacyUrl
export const selectLocationUrl = () => ld.get('ccpaConfig').locationUrl
export const selectModalEnabled = () => ld.get('ccpaConfig').modalEnabled
export const selectRequiredCountryList = () => ld.get('ccpaConfig').requiredCountryList
export const selectRequiredStateList = () => ld.get('ccpaConfig').requiredStateList
export const selectCcpaModalConfig = () => ld.get('ccpaModalConfig')
export const selectIdfaModalConfig = () => ld.get('idfaModalConfig')
export const selectIdfaPlatforms = () => ld.get('idfaModalConfig').platforms
