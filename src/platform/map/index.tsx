import { StyleSheet } from 'react-native'
import NativeMapView from 'react-native-maps'
import type { MapViewProps } from './types'

export type * from './types'

/** Without its key, the SDK would end the app. */
export const MapView = ({ apiKey, fallback, ...mapProps }: MapViewProps) =>
  apiKey ? <NativeMapView {...mapProps} style={StyleSheet.absoluteFill} /> : fallback
