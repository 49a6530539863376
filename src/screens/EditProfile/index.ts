export { ConnectedEditProfileScreen as default } from './EditProfileScreen.connector'
