import { selectAirshipConfig, selectExtra, selectSpotImSpotId } from './buildConfig'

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
