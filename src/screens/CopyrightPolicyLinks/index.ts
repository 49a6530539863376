export { ConnectedSettingsCopyrightScreen as default } from './SettingsCopyrightScreen.connector'
