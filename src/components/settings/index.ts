export { SettingsSection } from './SettingsSection'
export { SettingsSectionField } from './SettingsSectionField'
export { SettingsSwitch } from './SettingsSwitch'
