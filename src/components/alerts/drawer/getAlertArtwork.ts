import { AlertTypes, selectUrgentAlertsAssets } from '@/config'

type Artwork = keyof ReturnType<typeof selectUrgentAlertsAssets>['mobile']

const ARTWORK: Partial<Record<AlertTypes, Artwork>> = {
  [AlertTypes.SCHOOL_CLOSURE]: 'schoolClosurePng',
  [AlertTypes.LIVE_EVENT]: 'liveEventPng',
  [AlertTypes.BREAKING_NEWS]: 'breakingPng',
  [AlertTypes.RADAR]: 'weatherPng',
  [AlertTypes.WEATHER_ALERT]: 'weatherPng',
  [AlertTypes.ELECTIONS]: 'electionsPng',
}

/**
 * Background image of an expanded alert, for the size and orientation of the device. `uri` is undefined for types
 * without an image.
 */
export function getAlertArtwork(type: AlertTypes, isTablet: boolean, isLandscape: boolean) {
  const { mobile, tabletPortrait, tabletLandscape } = selectUrgentAlertsAssets()
  const [pictures, aspectRatio] = !isTablet
    ? [mobile, 2.86]
    : isLandscape
      ? [tabletLandscape, 1.99]
      : [tabletPortrait, 2.87]
  const artwork = ARTWORK[type]
  return { uri: artwork && pictures[artwork], aspectRatio }
}
