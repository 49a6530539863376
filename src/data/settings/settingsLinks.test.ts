/*
 * Checks that only URLs with the placeholder are filled in and lower-cased, and that empty ones
 * become undefined.
 */
import { resolveSettingsConfigLinkUrl } from './settingsLinks'

it.each([
  ['https://{{siteSlug}}.com/Terms', 'https://kpal.com/terms'],
  ['https://example.com/Terms', 'https://example.com/Terms'],
  ['', undefined],
  [undefined, undefined],
])('resolves %s to %s', (url, address) => {
  expect(resolveSettingsConfigLinkUrl(url, 'kpal')).toBe(address)
})
