/** A part of the earth: its centre, and its extent in degrees. */
export type Region = {
  latitude: number
  longitude: number
  latitudeDelta: number
  longitudeDelta: number
}

/** A map that fills its parent. The reader can drag and zoom it. */
export type MapViewProps = {
  /** When the region changes, the map moves there. Otherwise the map stays where the reader has moved it. */
  region: Region
  showsTraffic?: boolean
  mapType?: 'standard' | 'satellite'
  testID?: string
}
