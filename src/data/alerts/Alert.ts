import { listOf, nullable, recordOf, text, type Of } from '@/lib/kinds'
import type { AlertTypes } from '@/config'
import type { TeaserType } from '../feeds/Teaser'
import type { ResponseInformation } from '../quillmarkApi'

/** As the content service sends it. Paths are those of the station's site. */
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
  /** A full address; empty without a link. */
  deepLink: string
  /** The heading of the alert's type. */
  reason?: string
  image: { uri: string; width: number; height: number }
  text: string
  title: string
  buttonText?: string
  theme: Partial<AlertCarouselTheme> & { lightModeColor?: string; darkModeColor?: string }
  alertSecondaryLinks: AlertLink[]
  /** Lets an alert stand in a feed. */
  teaserType: TeaserType.Alert
  alertType: AlertTypes
}

export type Alerts = { urgent: Alert[]; general: Alert[] }
