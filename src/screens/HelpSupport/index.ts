export { ConnectedHelpSupportScreen as default } from './HelpSupportScreen.connector'
