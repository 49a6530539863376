export { generateSettingsStyles, type SettingsStyles } from './generateSettingsStyles'
export { SettingsSection } from './SettingsSection'
export { SettingsSectionField } from './SettingsSectionField'
export { SettingsSwitch } from './SettingsSwitch'
