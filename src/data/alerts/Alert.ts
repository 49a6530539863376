import { listOf, nullable, recordOf, string, type Parsed } from '@/lib/parsers'
import type { AlertTypes } from '@/config'
import type { TeaserType } from '../feeds/Teaser'
import type { ResponseInformation } from '../quillmarkApi'

/** Alert in a response of the content service. URLs can be paths on the station's site. */
export const remoteAlert = recordOf({
  uuid: string,
  type: string,
  headline: string,
  summary: string,
  thumbnail: nullable(string),
  primaryLink: nullable(recordOf({ url: string })),
  secondaryLinks: nullable(listOf(recordOf({ text: string, url: string }))),
})
export type RemoteAlert = Parsed<typeof remoteAlert>

export type AlertCarouselTheme = NonNullable<ResponseInformation['alertCarouselTheme']>

export type AlertLink = { text: string; url?: string }

export type Alert = {
  uuid: string
  /** Absolute URL. Empty for alerts without a link. */
  deepLink: string
  /** Heading of the alert's type, such as "BREAKING NEWS". */
  reason?: string
  image: { uri: string; width: number; height: number }
  text: string
  title: string
  buttonText?: string
  theme: Partial<AlertCarouselTheme> & { lightModeColor?: string; darkModeColor?: string }
  alertSecondaryLinks: AlertLink[]
  /** Makes the alert a valid `FeedItem`. */
  teaserType: TeaserType.Alert
  alertType: AlertTypes
}

export type Alerts = { urgent: Alert[]; general: Alert[] }
