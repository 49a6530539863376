/*
 * Supplies the types, placement and images of alerts. The alert types start from the served
 * entries, so a type that exists only in the defaults does not appear, and a served type with an
 * empty row is dropped. Both image selectors build on the common asset path.
 */
import { lruMemoize } from '@reduxjs/toolkit'
import { ld } from '../flagClient'
import { defaultRemoteConfig } from '../remoteConfig'
import { selectCommonPath } from './assets'
import { fileUrls } from './fileUrls'
import { memoizeSelector } from './memoizeSelector'

/** Alert types from the flag service. If a type has no colour or label, the default for this type applies. */
export const selectAlertTypes = memoizeSelector(() =>
  Object.fromEntries(
    Object.entries(ld.get('alertTypes'))
      .filter(([, row]) => row)
      .map(([type, row]) => [type, { ...defaultRemoteConfig.alertTypes[type], ...row }]),
  ),
)
export const selectAlertCarouselPlacement = () => ld.get('alertCarouselPlacement')
export const selectAlertCarouselFeatureFlag = () => ld.get('alertCarouselFeatureFlag')
export const selectNotificationsIcon = () => ld.get('notificationsIcon')

export const selectAlertFallbackImages = memoizeSelector(() =>
  fileUrls(`${selectCommonPath()}/graphics/alerts/fallback-images`, {
    general: 'general-alert.jpg',
    schoolClosure: 'school-closure.jpg',
    breakingNews: 'breaking-news.jpg',
    elections: 'elections.jpg',
    weatherAlert: 'weather.jpg',
    liveEvent: 'live-event.jpg',
  }),
)

/**
 * `lruMemoize` compares arguments, and there are none, so the first successful call fixes the
 * result for all later ones.
 */
const urgentAlertsAssets = lruMemoize(() => {
  // `device` is the name of a folder. Each of the three folders must contain the same five file
  // names, which gives 15 URLs.
  const backgrounds = (device: string) =>
    fileUrls(`${selectCommonPath()}/graphics/alerts/urgent-static-backgrounds-png/${device}`, {
      breakingPng: 'breaking.png',
      electionsPng: 'elections.png',
      liveEventPng: 'live-event.png',
      schoolClosurePng: 'school-closure.png',
      weatherPng: 'weather.png',
    })
  return {
    mobile: backgrounds('mobile'),
    tabletPortrait: backgrounds('tablet-portrait'),
    tabletLandscape: backgrounds('tablet-landscape'),
  }
})
/** Returns the same object until the app is restarted, even if `assetsBaseUrl` changes. */
export const selectUrgentAlertsAssets = () => urgentAlertsAssets()
