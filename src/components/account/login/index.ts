export { ConnectedLoginBottomSheet as default } from './ConnectedLoginBottomSheet'
export { LoginBottomSheet } from './LoginBottomSheet'
export { LoginType } from './LoginType'
