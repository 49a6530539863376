/*
 * Checks the selectors by changing the build object that selectExtra returns and then reading
 * through them. This works because the selectors read that object at every call and keep no
 * copies.
 */
import * as build from './buildConfig'
import * as selectors from './selectors'

/**
 * Taken out here because the first test declares its own build, which hides the module of that
 * name.
 */
const { selectAirshipConfig, selectExtra, selectSpotImSpotId } = build

test.each([
  ['Release', 'airshipProd', 'spotImSpotIdProd'],
  ['RELEASE', 'airshipProd', 'spotImSpotIdProd'],
  ['qa', 'airshipQa', 'spotImSpotIdQa'],
] as const)('a build for %p uses %s and %s', (environment, push, comments) => {
  const build = selectExtra()
  build.ENVIRONMENT = environment
  expect(selectAirshipConfig()).toBe(build.propertyConfig[push])
  expect(selectSpotImSpotId()).toBe(build.propertyConfig[comments])
})

test('no URL contains "undefined" for a station without a website, site slug and identity provider', () => {
  const optional = [
    'baseSiteUrl',
    'associatedDomain',
    'siteSlug',
    'auth0Domain',
    'auth0Client',
    'displayName',
  ]
  for (const field of optional) delete selectExtra()[field as 'siteSlug']
  const values = Object.entries({ ...build, ...selectors })
    .filter(([name, select]) => name.startsWith('select') && select.length === 0)
    .map(([name, select]) => [name, (select as () => unknown)()])
  // Inside an array, JSON.stringify writes an undefined value as null, so the word reveals a
  // missing field that was inserted into a string.
  expect(JSON.stringify(values)).not.toContain('undefined')
})
