export { NavigatorWatch as default } from './NavigatorWatch'
