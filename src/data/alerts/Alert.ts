import type { AlertTypes } from '@/config'
import type { TeaserType } from '../feeds/Teaser'
import type { ResponseInformation } from '../quillmarkApi'

/** As the content service sends it. Paths are those of the station's site. */
export type RemoteAlert = {
  uuid?: string
  type?: string
  headline?: string
  summary?: string
  thumbnail?: string | null
  primaryLink?: { url?: string } | null
  secondaryLinks?: Partial<AlertLink>[] | null
}

export type AlertLink = { text: string; url?: string }

export type AlertCarouselTheme = NonNullable<ResponseInformation['alertCarouselTheme']>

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
