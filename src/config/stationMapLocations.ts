/** Map location of each station, by site slug. Urgent radar alerts show the radar image of this location. */
export const stationMapLocations: Record<string, { mapId: string; lat: string; long: string }> = {
  example: { mapId: '0101', lat: '47.650', long: '-122.400' },
  kwzqexample: { mapId: '0102', lat: '39.610', long: '-105.220' },
  kzqdexample: { mapId: '0103', lat: '34.520', long: '-111.870' },
  kqjxexample: { mapId: '0104', lat: '37.940', long: '-97.560' },
  kvqxexample: { mapId: '0105', lat: '35.480', long: '-120.410' },
  wjqvexample: { mapId: '0106', lat: '42.730', long: '-78.340' },
  wxqjexample: { mapId: '0107', lat: '32.180', long: '-90.630' },
  wzkqexample: { mapId: '0108', lat: '43.870', long: '-70.180' },
  wvqzexample: { mapId: '0109', lat: '43.120', long: '-85.470' },
}
