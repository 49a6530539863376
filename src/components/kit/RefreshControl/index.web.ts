export { RefreshControl } from './RefreshControl'
