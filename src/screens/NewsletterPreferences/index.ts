export { ConnectedNewsletterPreferencesScreen as default } from './NewsletterPreferencesScreen.connector'
