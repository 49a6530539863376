/*
 * Checks that a station's website URL follows the environment of the base URL.
 */
import { constructStationUrl } from '.'

// For the fifth row, "qa-platform" is the second part of the host, and the text before its hyphen
// gives "qa". The match is case-sensitive, so "QA" adds no prefix.
it.each([
  ['Example', 'https://www.example.com', 'https://Example.com'],
  ['example', 'https://qa.example.com', 'https://qa.example.com'],
  ['example', 'https://int.example.com', 'https://int.example.com'],
  ['example', 'https://QA.example.com', 'https://example.com'],
  ['KZQDexample', 'https://mobileapi.qa-platform.example', 'https://qa.KZQDexample.tv'],
  ['example', undefined, 'https://example.com'],
])('with the slug %s and the base URL %s, the website is %s', (siteSlug, baseSiteUrl, url) => {
  expect(constructStationUrl(siteSlug, baseSiteUrl)).toBe(url)
})
