export { DebugSettingsScreen as default } from './DebugSettingsScreen'
