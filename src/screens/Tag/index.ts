export { ConnectedTagScreen as default } from './TagScreen.connector'
