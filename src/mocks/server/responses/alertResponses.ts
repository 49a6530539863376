/*
 * Builds two responses from the one list `alerts`, so that both show the same uuids, texts and
 * times. `alertPackage` expands each short entry to a complete package for `MOCK_ALERT_RESPONSE`.
 * `MOCK_NOTIFICATIONS_RESPONSE` then selects from those packages by type and keeps a few fields,
 * so it must be defined after them. All times count from the moment when the module is first
 * loaded.
 */
import { imagePath } from '../../imagePath'
import { mockUuid } from '../../mockUuid'
import { envelope } from './envelope'
import { isoTime } from './isoTime'

const MINUTE = 60_000
/**
 * Shared by every alert, and also the substitute for missing times in `localTime`. It doesn't
 * advance while the app runs.
 */
const now = Date.now()

/**
 * The two nullable fields tell the kinds of link apart: a primary link has `enabled: true` and
 * `order: null`, a further link `enabled: null` and `order: 0`.
 */
type Link = { uuid: string; enabled: true | null; url: string; text: string; order: 0 | null }

/**
 * `nth` must be unique across `storyLink` and `furtherLink` together, because both build their
 * uuids with the same prefix. The list below uses 1 to 4.
 */
const storyLink = (nth: number, url: string): Link => ({
  uuid: mockUuid('11a40000', nth),
  enabled: true,
  url,
  text: 'Read more',
  order: null,
})
const furtherLink = (nth: number, text: string, url: string): Link => ({
  uuid: mockUuid('11a40000', nth),
  enabled: null,
  url,
  text,
  order: 0,
})

/**
 * The parts of an alert that differ between the mocks. `alertPackage` fills in whatever is left
 * out.
 */
type Given = {
  headline: string
  summary: string
  /**
   * Age in minutes, while the two optional times below are timestamps in milliseconds.
   */
  minutesAgo: number
  /**
   * Defaults to "general-alert". The type alone decides whether an alert gets into the
   * notifications, and in which list.
   */
  type?: string
  version?: number
  status?: string
  scheduledDateTime?: number
  expiresDateTime?: number
  thumbnail?: string
  /**
   * Its URL must end in the slug of a story in the local newsroom, which `knownStories.test.ts`
   * checks.
   */
  primaryLink?: Link
  secondaryLinks?: Link[]
}

/** Formats a timestamp. For a missing one, returns the current time, like the content service does. */
const localTime = (at: number | null) => isoTime(at ?? now, 7)

/**
 * `nth` is the index in `alerts`, and the uuid counts from 1: the mudslide alert at index 1 gets a
 * uuid ending in 000000000002. Inserting an alert anywhere but at the end gives the later ones new
 * uuids, so an app that remembers dismissed alerts by uuid would mix them up.
 */
function alertPackage(given: Given, nth: number) {
  const published = now - given.minutesAgo * MINUTE
  // Null instead of undefined keeps the key in the response, because `JSON.stringify` drops
  // undefined properties. An alert without a schedule thus has a null timestamp, but the current
  // time as `scheduledDateISO8601`.
  const scheduled = given.scheduledDateTime ?? null
  const expires = given.expiresDateTime ?? null
  return {
    uuid: mockUuid('a1e47000', nth + 1),
    version: given.version ?? 1,
    headline: given.headline,
    summary: given.summary,
    status: given.status ?? 'published',
    versionStatus: 'published',
    primaryTarget: null,
    publishedDateTime: published,
    scheduledDateTime: scheduled,
    expiresDateTime: expires,
    terminatedDateTime: null,
    savedDateTime: published,
    publishAuthorizationDateTime: null,
    unpublishAuthorizationDateTime: null,
    originalPublishedDateTime: published,
    originalPublishedDateTimeLocal: published,
    publishedDateISO8601: localTime(published),
    scheduledDateISO8601: localTime(scheduled),
    expiresDateISO8601: localTime(expires),
    terminatedDateISO8601: localTime(null),
    savedDateTimeISO8601: localTime(published),
    originalPublishedDateTimeISO8601: localTime(published),
    originalPublishedDateTimeLocalISO8601: localTime(published),
    publishedDateTimeLocal: published,
    scheduledDateTimeLocal: null,
    expiresDateTimeLocal: null,
    terminatedDateTimeLocal: null,
    savedDateTimeLocal: published,
    readOnly: false,
    socialData: [{ title: null, summary: given.summary, socialType: 'WEB' }],
    validPackageTypes: ['ALERT'],
    type: given.type ?? 'general-alert',
    notificationTypes: null,
    destinationTypes: null,
    thumbnail: given.thumbnail ?? null,
    primaryLink: given.primaryLink ?? null,
    secondaryLinks: given.secondaryLinks ?? [],
    pushNotifications: null,
    syndication: null,
    platforms: null,
    zipCodes: null,
    priority: null,
    dma: null,
    eventCode: null,
    targetUrl: null,
    issuer: null,
    storyText: null,
    externalId: null,
  }
}

/**
 * Must stay sorted from newest to oldest, because the notifications take the first three general
 * alerts without sorting them.
 */
const alerts: Given[] = [
  {
    type: 'live-event',
    headline: 'Watch live: the mayor on the closed coast road',
    summary: 'The mayor and the county engineer answer questions from city hall.',
    minutesAgo: 8,
    version: 4,
    scheduledDateTime: now - 5 * MINUTE,
    expiresDateTime: now + 55 * MINUTE,
    thumbnail: imagePath('16x9', 986, `${mockUuid('91c70000', 1)}-capitol.jpg`),
    secondaryLinks: [furtherLink(1, 'Watch', 'https://www.example.com/watch')],
  },
  {
    type: 'breaking-news',
    headline: 'Mudslide closes Route 611 to the coast',
    summary: 'The detour through Stillwater Bend adds about 40 minutes.',
    minutesAgo: 47,
    version: 2,
    status: 'draft',
    expiresDateTime: now - 2 * MINUTE,
    primaryLink: storyLink(2, '/news/local/mudslide-closes-route-611-between-stillwater-bend-and-the-2107'),
  },
  {
    headline: 'Harbor Lights parade starts at 7:30 p.m.',
    summary: 'Boats leave Gull Landing half an hour later than planned.',
    minutesAgo: 95,
    version: 2,
    primaryLink: storyLink(3, '/news/local/harbor-lights-festival-returns-with-80-boats-and-a-37c7'),
    secondaryLinks: [furtherLink(4, 'Parking', 'www.example.com')],
  },
  {
    headline: 'Two-hour delay for Whelan Falls schools',
    summary: 'Buses run late on Friday because of high water.',
    minutesAgo: 310,
  },
  {
    headline: 'Lower Quay parking closed for king tide',
    summary: 'Use the upper garage on Quay Street until Sunday.',
    minutesAgo: 700,
  },
  {
    headline: 'Free leaf pickup begins Monday',
    summary: 'Rake them to the curb, not into the street.',
    minutesAgo: 1500,
  },
  {
    headline: 'Library opens an hour early during exams',
    summary: 'There is coffee, too.',
    minutesAgo: 2900,
  },
  {
    headline: 'Water is safe to drink again in Millrace',
    summary: 'Run the tap for a minute before the first glass.',
    minutesAgo: 4400,
    version: 2,
  },
  {
    headline: 'Tamsin Island ferry back on schedule',
    summary: 'The repaired boat sails from 6 a.m.',
    minutesAgo: 6100,
  },
  {
    headline: 'Set your clocks back tonight',
    summary: 'And test the smoke alarm while you are on the chair.',
    minutesAgo: 8700,
  },
]

/** Complete alerts of the newsroom. `MOCK_NOTIFICATIONS_RESPONSE` has only some of their fields. */
export const MOCK_ALERT_RESPONSE = envelope(alerts.map(alertPackage), alerts.length)

/**
 * Derived from the response, so that removing a field from `alertPackage` which `toAlert` needs is
 * a compile error.
 */
type AlertPackage = (typeof MOCK_ALERT_RESPONSE.data)[number]

/** Picks the fields that an alert in `MOCK_NOTIFICATIONS_RESPONSE` has. */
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

/**
 * Looks at the type only, not at status or expiry: the mudslide alert is selected although it is a
 * draft that expired two minutes before `now`. The live event matches neither type requested below
 * and is found only in `MOCK_ALERT_RESPONSE`. The order of `alerts` is kept, so the three general
 * alerts are those from 95, 310 and 700 minutes ago.
 */
const alertsOf = (wanted: string) =>
  MOCK_ALERT_RESPONSE.data.filter(({ type }) => type === wanted).map(toAlert)

/** One urgent alert and the latest general alerts. */
export const MOCK_NOTIFICATIONS_RESPONSE = envelope(
  [{ urgent: alertsOf('breaking-news'), general: alertsOf('general-alert').slice(0, 3) }],
  10,
)
