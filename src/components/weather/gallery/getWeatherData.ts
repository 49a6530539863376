import type { WeatherGallery } from '@/data/weather'

export const GalleryType = {
  WeatherCams: 'Weather Cams',
  RadarMaps: 'Radar Maps',
  MapWidget: 'Map Widget',
  WeatherMaps: 'Weather Maps',
} as const

/** Returns two galleries: one with the camera images, and one with the maps from all other galleries. */
export function getWeatherData(galleries: WeatherGallery[] = []): WeatherGallery[] {
  let cameras: WeatherGallery = { name: '', id: '' }
  const maps = { name: GalleryType.WeatherMaps, images: [] as NonNullable<WeatherGallery['images']>, id: '' }
  for (const gallery of galleries) {
    if (gallery.name === GalleryType.WeatherCams) {
      cameras = gallery
      continue
    }
    const found = gallery.images?.filter(({ url }) => url?.includes('/maps/')) ?? []
    maps.images.push(...found)
    if (found.length > 0 && gallery.id) maps.id = gallery.id
  }
  return [cameras, maps]
}
