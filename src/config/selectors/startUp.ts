import { selectPlayStoreLink } from '../buildConfig'
import { ActionType, BLOCKING_ACTIONS } from '../constants'
import { ld } from '../flagClient'
import { defaultRemoteConfig, type StartUpPrompt } from '../remoteConfig'
import { memoizeSelector } from './memoizeSelector'
import { usableItems } from './usableItems'

export const selectVersioningConfigMinAppVersion = () => ld.get('versioningConfigMinAppVersion')
export const selectVersioningConfigIsAppDeprecated = () => ld.get('versioningConfigIsAppDeprecated')

const { versioningConfigModals, ccpaConfig, ccpaModalConfig, idfaModalConfig } = defaultRemoteConfig

/** Prompt from the flag service, which may have no title or body. */
type ServedPrompt = Partial<StartUpPrompt> & Pick<StartUpPrompt, 'actions'>

const withUsableButtons = (
  served: Partial<StartUpPrompt> | undefined,
  byDefault: StartUpPrompt,
): ServedPrompt => ({
  ...(served ?? byDefault),
  actions: usableItems(served?.actions, byDefault.actions, { unique: [], required: ['text', 'type'] }).map(
    (action) => {
      // If the button has no URL, use the URL of the default button with the same type.
      const defaultAction = byDefault.actions.find(({ type }) => type === action.type)
      return defaultAction ? { ...action, url: action.url ?? defaultAction.url } : action
    },
  ),
})

/** If none of the served buttons closes the prompt, uses the default buttons, so that the reader can get to the app. */
function withExitButton(served: Partial<StartUpPrompt>, byDefault: StartUpPrompt): ServedPrompt {
  const notice = withUsableButtons(served, byDefault)
  const hasExitButton = notice.actions.some(({ type }) => !BLOCKING_ACTIONS.includes(type))
  return hasExitButton ? notice : { ...notice, actions: byDefault.actions }
}

export const selectDeprecationVersioningConfigModal = memoizeSelector(() =>
  withUsableButtons(ld.get('versioningConfigModals').deprecation, versioningConfigModals.deprecation),
)

/** Upgrade prompt from the flag service. Its first upgrade button opens the app's page in the app store. */
export const selectUpgradeVersioningConfigModal = memoizeSelector(() => {
  const upgrade = withUsableButtons(ld.get('versioningConfigModals').upgrade, versioningConfigModals.upgrade)
  const upgrading = upgrade.actions.find(({ type }) => type === ActionType.UPGRADE)
  const actions = upgrade.actions.map((action) => ({
    ...action,
    url: action === upgrading ? (selectPlayStoreLink() ?? '') : action.url,
  }))
  return { ...upgrade, actions }
})

export const selectCcpaConfig = memoizeSelector(() => ({
  ...ccpaConfig,
  requiredCountryList: [],
  requiredStateList: [],
  ...ld.get('ccpaConfig'),
}))
export const selectManagePrivacyUrl = () => selectCcpaConfig().managePrivacyUrl
export const selectLocationUrl = () => selectCcpaConfig().locationUrl
export const selectModalEnabled = () => selectCcpaConfig().modalEnabled
export const selectRequiredCountryList = () => selectCcpaConfig().requiredCountryList
export const selectRequiredStateList = () => selectCcpaConfig().requiredStateList
export const selectCcpaModalConfig = memoizeSelector(() =>
  withExitButton(ld.get('ccpaModalConfig'), ccpaModalConfig),
)
export const selectIdfaModalConfig = memoizeSelector(() =>
  withExitButton(ld.get('idfaModalConfig'), idfaModalConfig),
)
export const selectIdfaPlatforms = () => ld.get('idfaModalConfig').platforms
