/** Rounds to the nearest half degree, with one decimal: "40.5". */
export const parseGeocode = (degrees: number) => (Math.round(degrees * 2) / 2).toFixed(1)

/** URL of a radar image on the station's site. The image shows the area around a place. */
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
