/*
 * Checks which URLs count as weather pages.
 */
import { isWeatherPage } from './isWeatherPage'

// The front page of the section does not count, because a character other than `?` or `#` must
// follow `/weather/`.
test.each([
  ['https://www.example.com/weather/closings?app=true', true],
  ['https://example.com/weather/cameras?app=true#quay', true],
  ['https://www.example.com/weather?app=true', false],
  ['https://www.example.com/weather/?app=true', false],
  ['https://www.example.com/weather-blog/frost', false],
  ['https://www.example.com/contact?from=/weather/closings', false],
  ['https://www.portalden.example/weather/report', false],
  ['', false],
])('%s: %s', (url, isWeather) => expect(isWeatherPage(url)).toBe(isWeather))
