export { ConnectedSettingsScreen as default } from './SettingsScreen.connector'
