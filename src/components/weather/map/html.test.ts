/*
 * Parses the generated page with DOMParser and checks the resulting elements instead of the raw
 * string, so that escaping is tested the way a browser reads it.
 */
import { html } from './html'

const pageOf = (zoomLevel: string, layout?: { width: number; height: number }) =>
  new DOMParser().parseFromString(html('member', 'map', 47.65, -122.4, layout, zoomLevel), 'text/html')

test("the page has the size of its view and loads the map with the station's account", () => {
  const page = pageOf('9', { width: 390, height: 224 })
  expect(page.querySelector('style')?.textContent).toContain('width: 390px; height: 224px;')
  expect(page.querySelector('wx-widget')?.getAttribute('memberid')).toBe('member')
  expect(page.querySelector('script')?.src).toMatch(/^https:.*\/wxwidget\.loader\.js\?cid=\d{9}$/)
  // The viewport tag also contains the word width, so only the style element is searched.
  expect(pageOf('9').querySelector('style')?.textContent).not.toContain('width')
})

test("a served value can't add attributes or elements to the page", () => {
  const zoomLevel = '9"><script>alert(1)</script>'
  const page = pageOf(zoomLevel)
  expect(page.querySelector('wx-widget')?.getAttribute('zoomlevel')).toBe(zoomLevel)
  // An unescaped value would close the attribute and add a second script element beside the
  // loader.
  expect(page.querySelectorAll('script')).toHaveLength(1)
})
