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
 * Defaults of all settings that can change without a release. The keys are those of the flag service. A default applies
 * when the service sends no value, or a value of another type. When the service sends an object, some of its fields need
 * a value, too: without `adInterval`, for example, there are no ads.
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
  /** Has no effect. The app reads these values from the station's file. */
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
