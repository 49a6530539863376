import { Dimensions } from 'react-native'
import { AlertTypes, selectAlertFallbackImages, selectAlertTypes } from '@/config'
import { decodeHtmlEntities } from '@/lib/decodeHtmlEntities'
import { listOf } from '@/lib/parsers'
import { ensureFullUrl } from '@/lib/links'
import { TeaserType } from '../feeds/Teaser'
import { remoteAlert, type Alert, type AlertCarouselTheme, type AlertLink, type RemoteAlert } from './Alert'

const KNOWN_TYPES: string[] = Object.values(AlertTypes)

/** Unknown types count as general alerts. */
export const mapAlertTypeToEnum = (type?: string): AlertTypes =>
  KNOWN_TYPES.includes(type ?? '') ? (type as AlertTypes) : AlertTypes.GENERAL

function fallbackImage(type?: string): string | undefined {
  const images = selectAlertFallbackImages()
  const byType: Record<string, string | undefined> = {
    [AlertTypes.GENERAL]: images.general,
    [AlertTypes.SCHOOL_CLOSURE]: images.schoolClosure,
    [AlertTypes.BREAKING_NEWS]: images.breakingNews,
    [AlertTypes.ELECTIONS]: images.elections,
    [AlertTypes.WEATHER_ALERT]: images.weatherAlert,
    [AlertTypes.LIVE_EVENT]: images.liveEvent,
  }
  return byType[type ?? '']
}

/** Decodes the labels of secondary links. Skips links without a label, because their buttons would be empty. */
const getLabelledLinks = (links: RemoteAlert['secondaryLinks']): AlertLink[] =>
  (links ?? [])
    .map((link) => ({ ...link, text: decodeHtmlEntities(link.text).trim() }))
    .filter(({ text }) => text)

const remoteAlerts = listOf(remoteAlert)

/** Skips alerts that have neither a headline nor a summary. */
export function mapAlertsResponseToModel(
  items: unknown,
  stationUrl: string,
  defaultImage: string,
  alertCarouselTheme?: AlertCarouselTheme,
): Alert[] {
  const { width } = Dimensions.get('screen')
  const types = selectAlertTypes()

  return (remoteAlerts(items) ?? []).flatMap((item) => {
    const headline = decodeHtmlEntities(item.headline).trim()
    const summary = decodeHtmlEntities(item.summary).trim()
    if (!headline && !summary) return []
    // Uses the type as sent, so that alerts of unknown types don't get the heading and colours of general alerts.
    const typeConfig = types[item.type ?? '']
    const link = item.primaryLink?.url
    return {
      // An alert without an id is identified by its text, so that the reader can dismiss it permanently.
      uuid: item.uuid || headline || summary,
      deepLink: link ? ensureFullUrl(link, stationUrl) : '',
      reason: typeConfig?.heading,
      image: {
        uri: item.thumbnail
          ? ensureFullUrl(item.thumbnail, stationUrl)
          : (fallbackImage(item.type) ?? defaultImage),
        width,
        height: (width / 16) * 9,
      },
      // The small card shows only the title, so the title must not be empty.
      title: headline || summary,
      text: summary,
      buttonText: typeConfig?.buttonText,
      theme: {
        ...alertCarouselTheme,
        lightModeColor: typeConfig?.lightModeColor,
        darkModeColor: typeConfig?.darkModeColor,
      },
      alertSecondaryLinks: getLabelledLinks(item.secondaryLinks),
      teaserType: TeaserType.Alert,
      alertType: mapAlertTypeToEnum(item.type),
    }
  })
}
