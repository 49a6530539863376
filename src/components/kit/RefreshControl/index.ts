/** Pull to refresh, for the `refreshControl` of any scroll view or list. */
export { RefreshControl } from 'react-native'
