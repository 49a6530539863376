import { account } from './account'
import { advertising } from './advertising'
import { demoStationConfig } from './demoStation'
import { experiments } from './experiments'
import { featureSwitches } from './featureSwitches'
import { feeds } from './feeds'
import { navigationBar } from './navigationBar'
import { players } from './players'
import { push } from './push'
import { services } from './services'
import { settings } from './settings'
import { shorts } from './shorts'
import { startUpPrompts } from './startUpPrompts'
import { watch } from './watch'
import { weather } from './weather'

const noPushCredentials = { appKey: '', appSecret: '' }

/**
 * Everything that can change without a release, with the defaults for when the flag service sends no value. The keys
 * are the keys of the flags. Served values must have the type of the default.
 */
export const defaultRemoteConfig = {
  ...services,
  ...featureSwitches,
  ...advertising,
  ...feeds,
  ...shorts,
  ...weather,
  ...watch,
  ...navigationBar,
  ...players,
  ...push,
  ...settings,
  ...startUpPrompts,
  ...account,
  ...experiments,
  ...demoStationConfig,
  propertyConfig: {
    airshipProd: noPushCredentials,
    airshipQa: noPushCredentials,
    spotImSpotIdProd: '',
    spotImSpotIdQa: '',
    ...demoStationConfig.propertyConfig,
  },
}

export type RemoteConfig = typeof defaultRemoteConfig

export { demoStationConfig } from './demoStation'
export * from './alertTypes'
export * from './watchSections'
export * from './weatherConditions'
export type { BottomNavBarTab } from './navigationBar'
export type { PromptAction, StartUpPrompt } from './startUpPrompts'
