import { StyleSheet } from 'react-native'
import NativeMapView from 'react-native-maps'
import type { MapViewProps } from './types'

export type * from './types'

export const MapView = (props: MapViewProps) => <NativeMapView {...props} style={StyleSheet.absoluteFill} />
