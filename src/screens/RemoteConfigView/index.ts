export { RemoteConfigViewScreen as default } from './RemoteConfigViewScreen'
