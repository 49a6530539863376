export { ConnectedWebviewScreen as default } from './WebviewScreen.connector'
