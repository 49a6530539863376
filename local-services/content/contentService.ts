/*
 * Answers requests from one in-memory newsroom. The service splits a path into an action and a
 * rest, checks the station's slug where the action needs one, and lets the switch build the JSON.
 * Three variables live in the closure between requests: the alerts, the live flag and the group
 * size. The returned setters change the first two, while a front page request changes the third,
 * so the front page has to be requested before its later pages for their order to match.
 */
import { stations } from '../../stations'
import { demo } from '../../stations/demo'
import { json, notFound, type Service } from '../http'
import { uuid } from '../random'
import { createAlerts, type Alerts } from './alerts'
import { frontPage, frontPageOrder } from './frontPage'
import { navigation } from './navigation'
import { createNewsroom, type NewsStory } from './newsroom'
import { toStoryDocument } from './storyDocument'
import { toTeaser } from './teaser'
import { watchList } from './watch'
import { autocomplete, weatherOf } from './weather'

/**
 * Caps the first response for a section. A client that shows all 18 continues with offset=18, and
 * with the default limit of 10 it then gets the 19th to the 28th story.
 */
const FIRST_PAGE = 18
/**
 * Goes into the stream names alone. Slugs are checked against all stations, and every accepted
 * slug is served from the same newsroom.
 */
const { id } = demo.config.propertyConfig

/** Actions whose path continues with the station's slug, as in `/teaserdata/kpal/sports`. */
const stationActions = [
  'teaserdata',
  'moreteaserdata',
  'search',
  'notifications',
  'v2/navigation',
  'v2/watch',
]
const stationSlugs = Object.values(stations).map(({ config }) => config.propertyConfig.siteSlug)

/**
 * The total may differ from the length of data. A search that finds 95 stories and returns 40
 * passes 95, so the client knows that more pages exist.
 */
const envelope = (data: unknown[], total = data.length) => ({
  data,
  message: 'Action completed successfully.',
  success: true,
  total,
})

/** Simulates the content service of one station: stories, lists, alerts, videos and weather. */
export function createContentService() {
  const newsroom = createNewsroom()
  let alerts: Alerts = createAlerts(newsroom)
  let isLive = true
  // Maximum number of stories in a group of Top Stories. Only requests for the first page contain this number, but the
  // later pages depend on it too.
  let groupSize = 5

  const list = (path: string): NewsStory[] =>
    path === '/' ? frontPageOrder(newsroom, groupSize) : newsroom.inSection(path)

  // Every word must occur somewhere in the title, summary or topics, in any order and also inside
  // a longer word: "art" finds "party". Blank input returns early, since every() is true for an
  // empty list and would otherwise match all stories.
  const search = (words: string): NewsStory[] => {
    const wanted = words.toLowerCase().split(/\s+/).filter(Boolean)
    if (wanted.length === 0) return []
    return newsroom.all().filter((story) => {
      const text = `${story.title} ${story.summary} ${story.topics.join(' ')}`.toLowerCase()
      return wanted.every((word) => text.includes(word))
    })
  }

  const service: Service = ({ path, query }) => {
    // The fallback applies to an absent parameter. One that is present but empty or not numeric
    // becomes 0, so size=abc gives 0 and not 5.
    const number = (name: string, fallback: number) => Number(query.get(name) ?? fallback) || 0

    // The v2 alternative comes first, so "/v2/watch/kpal/news" yields the action "v2/watch" and
    // the rest "kpal/news". With the order reversed, the action would be "v2". A path that does
    // not match leaves the action empty and ends in the default case.
    const [, action = '', rest = ''] = /^\/(v2\/\w+|\w+)\/?(.*)$/.exec(path) ?? []
    const [slug = ''] = rest.split('/')
    // For the rest "kpal/sports" this is "/sports". With nothing after the slug it is "/", which
    // stands for the front page.
    const afterSlug = rest.slice(slug.length) || '/'
    // Other actions are exempt because their rest starts with something else, such as a story's
    // identifier or "zipcode".
    if (stationActions.includes(action) && !stationSlugs.includes(slug)) return notFound(`station "${slug}"`)

    switch (action) {
      case 'teaserdata': {
        if (afterSlug === '/') {
          // Remembered for moreteaserdata, whose front page order is computed from it. A request
          // without a size sets it back to 5.
          groupSize = number('size', 5)
          return json(
            frontPage(newsroom, groupSize).map(({ title, stories }) => ({
              title,
              teasers: stories.map((story) => toTeaser(story)),
            })),
          )
        }
        const stories = newsroom.inSection(decodeURIComponent(afterSlug)).slice(0, FIRST_PAGE)
        // A section is sent as a single untitled group, so it has the same shape as the front
        // page's groups.
        return json([{ title: '', teasers: stories.map((story) => toTeaser(story)) }])
      }
      case 'moreteaserdata': {
        const section = (query.get('section') ?? '').replace(/^(https?:\/\/)?[^/]*/, '') || '/'
        const offset = number('offset', 0)
        const page = list(section).slice(offset, offset + number('limit', 10))
        return json({ data: page.map((story) => toTeaser(story)) })
      }
      case 'story': {
        const story = newsroom.find(decodeURIComponent(rest))
        return story ? json(envelope([toStoryDocument(story, newsroom)])) : notFound(`story ${rest}`)
      }
      case 'search': {
        const found = search(query.get('find') ?? '')
        const offset = number('offset', 0)
        // Here 0 counts as not given, so the size falls through from pagesize to limit and then to
        // 40.
        const page = found.slice(offset, offset + (number('pagesize', 0) || number('limit', 0) || 40))
        return json(
          envelope(
            page.map((story) => toTeaser(story, { plainText: true })),
            found.length,
          ),
        )
      }
      case 'v2/navigation':
        return json(navigation)
      case 'notifications':
        // The data holds one object with both groups of alerts, so the total has to be counted
        // from the groups.
        return json(envelope([alerts], alerts.urgent.length + alerts.general.length))
      case 'videostatus':
        // The live state appears in several fields. All of them derive from isLive, so they agree
        // within a response.
        return json({
          streamId: uuid('live stream'),
          streamIdentifierName: id,
          streamType: 'STANDARD',
          streamName: `${id}_PROD`,
          streamStatus: isLive ? 'RUNNING' : 'STOPPED',
          liveStatusTimestamp: new Date().toISOString(),
          isInAdBreak: false,
          liveStatus: isLive,
          isLive,
          hasNexusEnabled: true,
          nexus: { liveStatus: isLive },
        })
      case 'v2/watch':
        return json(
          watchList(newsroom, {
            section: afterSlug,
            size: number('size', 18),
            offset: number('offset', 0),
            featuredOnly: query.get('featuredOnly') === 'true',
            withFeatured: query.get('featuredType') !== '0',
            isLive,
          }),
        )
      case 'weather': {
        // Accepts exactly five digits. Any other rest leaves zip undefined, which skips the lookup
        // and ends in notFound.
        const [, zip] = /^zipcode\/(\d{5})$/.exec(rest) ?? []
        const withDriving = query.get('include') === 'drivingConditions'
        const weather = zip && weatherOf(zip, newsroom, withDriving)
        return weather ? json(envelope([weather])) : notFound(`weather of ${rest}`)
      }
      case 'autocomplete':
        return json({ results: autocomplete(query.get('text') ?? '', number('limit', 15)) })
      default:
        // Unlike notFound, undefined tells the caller that this service has no such action.
        return undefined
    }
  }

  return {
    service,
    newsroom,
    // Merges one level deep: passing a new urgent list keeps the general one, but replaces the old
    // urgent list as a whole.
    setAlerts: (changes: Partial<Alerts>) => void (alerts = { ...alerts, ...changes }),
    setLive: (live: boolean) => void (isLive = live),
  }
}
