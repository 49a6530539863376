/*
 * Checks that `mayLoad` refuses URLs that are not web pages and passes one URL to `openOutside`,
 * taken out of the link if it is an `intent:` link.
 */
import { mayLoad } from './mayLoad'

const MAP = 'maps.test/place?q=Main+Street&z=12'

test.each([
  ['tel:5550100', 'tel:5550100'],
  [`intent://${MAP}#Intent;scheme=https;package=test.maps;end`, `https://${MAP}`],
  [
    `intent://open#Intent;scheme=maps;S.browser_fallback_url=${encodeURIComponent(`https://${MAP}`)};end;`,
    `https://${MAP}`,
  ],
  ['intent://details?id=1#Intent;scheme=market;end', 'market://details?id=1'],
  ['intent://x#Intent;scheme=market;S.browser_fallback_url=javascript%3Aalert(1);end', 'market://x'],
  ['intent:#Intent;component=test.bank/.Transfer;end', ''],
  ['intent:x', ''],
])('%s opens "%s" outside the page', (url, opened) => {
  const openOutside = jest.fn()
  expect(mayLoad(url, { openOutside })).toBe(false)
  expect(openOutside.mock.calls).toEqual([[opened]])
})
