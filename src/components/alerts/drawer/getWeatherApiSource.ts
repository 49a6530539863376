/** To the nearest half degree, with one decimal. */
export const parseGeocode = (degrees: number) => (Math.round(degrees * 2) / 2).toFixed(1)

/** The picture of the radar around a place, on the station's site. */
export function getWeatherApiSource({ lat, long }: { lat: string; long: string }, siteBase: string): string {
  const url = new URL('/v2/maps/dynamic', siteBase)
  url.search = new URLSearchParams({
    geocode: `${parseGeocode(Number(lat))},${parseGeocode(Number(long))}`,
    h: '320',
    language: 'en-US',
    lod: '7',
    product: 'twcRadarHcMosaic',
    w: '568',
  }).toString()
  return url.href
}
