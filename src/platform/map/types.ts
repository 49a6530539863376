/** A part of the earth, by its middle and its extent in degrees. */
export type Region = {
  latitude: number
  longitude: number
  latitudeDelta: number
  longitudeDelta: number
}

/** A map that fills its parent and can be dragged and zoomed. */
export type MapViewProps = {
  /** The map moves there when it changes; in between it stays where the reader has moved it. */
  region: Region
  showsTraffic?: boolean
  mapType?: 'standard' | 'satellite'
  testID?: string
}
