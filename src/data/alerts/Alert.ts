import { listOf, nullable, recordOf, text, type Of } from '@/lib/kinds'
import type { AlertTypes } from '@/config'
import type { TeaserType } from '../feeds/Teaser'
import type { ResponseInformation } from '../quillmarkApi'

/** Alert in a response of the content service. URLs can be paths on the station's site. */
export const remoteAlert = recordOf({
  uuid: text,
  type: text,
  headline: text,
  summary: text,
  thumbnail: nullable(text),
  primaryLink: nullable(recordOf({ url: text })),
  secondaryLinks: nullable(listOf(recordOf({ text, url: text }))),
})
export type RemoteAlert = Of<typeof remoteAlert>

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
