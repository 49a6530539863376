import { Dimensions } from 'react-native'
import { AlertTypes, selectAlertFallbackImages, selectAlertTypes } from '@/config'
import { TeaserType } from '../feeds/Teaser'
import type { Alert, AlertCarouselTheme, RemoteAlert } from './Alert'

const KNOWN_TYPES: string[] = Object.values(AlertTypes)

/** A type that the app does not know counts as general. */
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

export function mapAlertsResponseToModel(
  items: RemoteAlert[] | undefined,
  stationUrl: string,
  defaultImage: string,
  alertCarouselTheme?: AlertCarouselTheme,
): Alert[] {
  const { width } = Dimensions.get('screen')
  const types = selectAlertTypes()

  return (items ?? []).map((item) => {
    // By the type as sent: one that the app does not know has no heading and no colours.
    const row = types[item.type ?? '']
    const path = item.primaryLink?.url
    return {
      uuid: item.uuid ?? '',
      deepLink: path ? stationUrl + path : '',
      reason: row?.heading,
      image: {
        uri: item.thumbnail ? stationUrl + item.thumbnail : (fallbackImage(item.type) ?? defaultImage),
        width,
        height: (width / 16) * 9,
      },
      text: item.summary ?? '',
      title: item.headline ?? '',
      buttonText: row?.buttonText,
      theme: {
        ...alertCarouselTheme,
        lightModeColor: row?.lightModeColor,
        darkModeColor: row?.darkModeColor,
      },
      alertSecondaryLinks: item.secondaryLinks,
      teaserType: TeaserType.Alert,
      alertType: mapAlertTypeToEnum(item.type),
    }
  })
}
