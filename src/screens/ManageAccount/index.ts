export { ConnectedManageAccountScreen as default } from './ManageAccountScreen.connector'
