/** A part of the earth: its centre, and its extent in degrees. */
export type Region = {
  latitude: number
  longitude: number
  latitudeDelta: number
  longitudeDelta: number
}

/** Props of a map, which fills its parent. The reader can drag and zoom the map. */
export type MapViewProps = {
  /** When the region changes, the map moves there. Otherwise the map stays where the reader has moved it. */
  region: Region
  showsTraffic?: boolean
  mapType?: 'standard' | 'satellite'
  testID?: string
}
