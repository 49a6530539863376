import { envelope } from './envelope'
import { MOCK_ALERT_RESPONSE } from './MOCK_ALERT_RESPONSE'

type AlertPackage = (typeof MOCK_ALERT_RESPONSE.data)[number]

/** What the app learns of a package. */
const toAlert = ({
  uuid,
  headline,
  summary,
  type,
  publishedDateTime,
  expiresDateTime,
  thumbnail,
  primaryLink,
  secondaryLinks,
}: AlertPackage) => ({
  uuid,
  headline,
  summary,
  type,
  publishedDateTime,
  expiresDateTime,
  thumbnail,
  primaryLink,
  secondaryLinks,
})

const alertsOf = (wanted: string) =>
  MOCK_ALERT_RESPONSE.data.filter(({ type }) => type === wanted).map(toAlert)

/** One urgent alert and the latest of the others. */
export const MOCK_NOTIFICATIONS_RESPONSE = envelope(
  [{ urgent: alertsOf('breaking-news'), general: alertsOf('general-alert').slice(0, 3) }],
  10,
)
