import { demo } from '@stations/demo'

const { id, location, siteSlug, gaTrackingId } = demo.config.propertyConfig

/**
 * Configuration of the demo station. These settings have no effect. The configuration viewer lists these defaults only
 * if the flag service's client returns no set of values, not even an empty one.
 */
export const demoStationConfig = {
  propertyConfig: { id, location, siteSlug, gaTrackingId },
  theme: 'blue',
  taboolaSiteSlug: siteSlug,
  playStoreLink: 'test',
  appStoreLink: 'test',
  stationUUID: 'test',
  auth0TestClientId: 'demo0client0id000000000000000002',
  auth0ProdClientId: demo.config.auth0Client ?? '',
}
