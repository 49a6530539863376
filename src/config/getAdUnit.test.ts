/*
 * Checks the root and section of ad units by spreading shared page data into each call and varying
 * the path or override.
 */
import { getAdUnit } from './getAdUnit'

const page = {
  adProviderId: 1234,
  appName: 'News_App',
  propertyId: 'KPAL',
  exploreData: [
    { url: '/news', adUnit: 'news', sections: [{ url: '/news/local', adUnit: 'news/home-town' }] },
  ],
  adUnitRootOverride: '',
  defaultHomeSection: 'Home',
}

// No section has the URL /video-shorts, so the path itself is used, and the double slash in
// News_App//video-shorts has to become one.
test.each([
  ['/', '/1234/KPAL/News_App/Home'],
  ['', '/1234/KPAL/News_App/Home'],
  ['/news/local', '/1234/KPAL/News_App/news/home-town'],
  ['/video-shorts', '/1234/KPAL/News_App/video-shorts'],
])('the ad unit of the page %p is %s', (path, adUnit) => {
  expect(getAdUnit({ ...page, path })).toBe(adUnit)
})

test('an override replaces the root', () => {
  expect(getAdUnit({ ...page, path: '/', adUnitRootOverride: '/99/test' })).toBe('/99/test/Home')
})
