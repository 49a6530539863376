/*
 * Checks that the list of stations agrees with the data kept elsewhere: the radar map, the .tv
 * domains and the icons.
 */
import { constructDomainName, stationMapLocations, stationsWithTV } from '@/config'
import { phoneProject } from '../phone/phoneProject'
import { chooseStation, stations } from '.'

test('every station is on the radar map, and every .tv domain belongs to a station', () => {
  const slugs = Object.values(stations).map(({ config }) => config.siteSlug)
  // Sorted on both sides, since order doesn't matter here. Two stations with the same slug would
  // fail too.
  expect(Object.keys(stationMapLocations).sort()).toEqual([...slugs].sort())
  expect(slugs).toEqual(expect.arrayContaining(stationsWithTV))
})

test('each station has an icon', () => {
  for (const station of Object.values(stations)) expect(() => phoneProject(station)).not.toThrow()
})

test('the listed stations have a .tv domain, in any letter case', () => {
  // The lookup ignores letter case, but the address keeps it as given.
  expect(constructDomainName('WJQVexample')).toBe('https://WJQVexample.tv')
  expect(constructDomainName('example')).toBe('https://example.com')
})

test('builds the demo station by default, and throws for an unknown station', () => {
  expect(chooseStation()).toBe(stations.demo)
  expect(chooseStation('KWZQ')).toBe(stations.kwzq)
  expect(() => chooseStation('nowhere')).toThrow('No station "nowhere"')
})
