import { constructDomainName, stationMapLocations, stationsWithTV } from '@/config'
import { phoneProject } from '../phone/phoneProject'
import { chooseStation, stations } from '.'

test('the radar map and the web domains know the stations', () => {
  const slugs = Object.values(stations).map(({ config }) => config.siteSlug)
  expect(Object.keys(stationMapLocations).sort()).toEqual([...slugs].sort())
  expect(slugs).toEqual(expect.arrayContaining(stationsWithTV))
})

test('each station has an icon', () => {
  for (const station of Object.values(stations)) expect(() => phoneProject(station)).not.toThrow()
})

test('a site lies under .tv for the stations listed, in any letter case', () => {
  expect(constructDomainName('WJQVexample')).toBe('https://WJQVexample.tv')
  expect(constructDomainName('example')).toBe('https://example.com')
})

test('a build is the demo station unless another is named, and never a station that does not exist', () => {
  expect(chooseStation()).toBe(stations.demo)
  expect(chooseStation('KWZQ')).toBe(stations.kwzq)
  expect(() => chooseStation('nowhere')).toThrow('No station "nowhere"')
})
