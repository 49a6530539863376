import { ActivityIndicator, View } from 'react-native'

/** Covers the area of a page that has not loaded yet. */
export const PageSpinner = () => (
  <View testID="page-spinner" className="absolute inset-0 items-center justify-center bg-white">
    <ActivityIndicator size="large" color="#000" />
  </View>
)
