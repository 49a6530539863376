/*
 * Checks how `getWeatherData` sorts galleries into cameras and maps, and what it returns without
 * input.
 */
import { getWeatherData } from './getWeatherData'

/**
 * Uses the URL as the image's name too, since the tests compare just URLs.
 */
const gallery = (name: string, id: string, ...urls: string[]) => ({
  name,
  id,
  images: urls.map((url) => ({ name: url, url })),
})

it('keeps the last camera gallery unchanged and collects the maps of all other galleries', () => {
  // Has a map URL on purpose: it must not turn up among the collected maps.
  const cameras = gallery('Weather Cams', 'c2', '/cams/quay.jpg', '/maps/pass.jpg')
  const [shownCameras, maps] = getWeatherData([
    gallery('Weather Cams', 'c1', '/cams/old.jpg'),
    gallery('Radar Maps', 'r', '/maps/county.jpg', '/promo/county.jpg'),
    cameras,
    gallery('Anything', 'a', '/maps/state.jpg'),
    gallery('No Maps', 'n', '/promo/state.jpg'),
    { name: 'Empty', id: 'e' },
  ])
  expect(shownCameras).toBe(cameras)
  // The id comes from the last gallery that contributed a map, so "No Maps" doesn't replace "a"
  // with "n".
  expect(maps).toMatchObject({ name: 'Weather Maps', id: 'a' })
  expect(maps?.images?.map(({ url }) => url)).toEqual(['/maps/county.jpg', '/maps/state.jpg'])
})

it('returns two empty galleries when the service sends none', () => {
  expect(getWeatherData().map(({ images = [] }) => images)).toEqual([[], []])
})
