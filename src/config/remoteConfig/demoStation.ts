import { demo } from '@stations/demo'

const { id, location, siteSlug, gaTrackingId } = demo.config.propertyConfig

/** The demo station as the configuration viewer and the built-in data sets know it. */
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
