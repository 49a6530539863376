import { demo } from '@stations/demo'

const { id, location, siteSlug, gaTrackingId } = demo.config.propertyConfig

/** Configuration of the demo station. Not read by the app; listed in the configuration viewer. */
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
