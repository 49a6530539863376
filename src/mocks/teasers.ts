import type { RemoteTeaser } from '@/data/feeds'
import { imagePath } from './imagePath'

const HOUR = 3_600_000
/** Dates are relative to the start of the app, so that the newest story is an hour old even in an old build. */
const start = Date.now()

/** `scene` is part of the image's file name. */
const stories: [title: string, scene: string, extras?: Partial<RemoteTeaser>][] = [
  ['Mock ferry adds a late sailing &amp; keeps its caf&eacute; open', 'ferry', { teaserStatus: ['new'] }],
  ['Harbor seal naps on the wrong boat, again', 'harbor', { hasGallery: true }],
  ['Council votes on the width of the new bike lane', 'city'],
  ['Rain by noon, says everybody&#39;s knee', 'rain', { videoUrl: '/video/mock-rain' }],
  ['Library forgives its oldest overdue book', 'books'],
  ['High school band plays 12 hours for new tubas', 'concert', { teaserStatus: ['updated'] }],
  ['Lighthouse gets its first new lamp since 1951', 'lighthouse'],
  ['Bakery names a loaf after its loudest customer', 'food'],
  ['Road crew finds a second road under the road', 'construction', { hasGallery: true }],
  ['Five trails that stay dry in a wet week', 'forest', { sponsored: true }],
  ['Goalkeeper scores from her own half', 'soccer', { videoUrl: '/video/mock-goal' }],
  ['School lunch menu is written by second graders', 'classroom'],
]

const LENGTH = 60

const getImageFile = (scene: string, at: number) => `mock-${at}-${scene}.jpg`

/** Stories for feeds while the debug setting for teasers is `SOURCE.MOCK`. Repeated headlines get a number. */
export const mockTeasers: RemoteTeaser[] = Array.from({ length: LENGTH }, (_, at) => {
  const [title, scene, extras] = stories[at % stories.length]!
  const round = Math.floor(at / stories.length) + 1
  const publishedDate = start - (at + 1) * HOUR
  const iso = new Date(publishedDate).toISOString()
  return {
    uuid: `mock-teaser-${at}`,
    storyUuid: `mock-story-${at}`,
    url: `/news/local/mock-story-${at}`,
    title: round > 1 ? `${title} (${round})` : title,
    summary: 'A story that comes with the app, for trying out the lists without the content service.',
    publishedDate,
    updatedDate: publishedDate,
    publishedDateISO8601: iso,
    updatedDateISO8601: iso,
    sponsored: false,
    teaserStatus: null,
    videoUrl: null,
    hasGallery: false,
    categories: ['news'],
    large1x1Url: imagePath('1x1', 800, getImageFile(scene, at)),
    large16x9Url: imagePath('16x9', 986, getImageFile(scene, at)),
    ...extras,
  }
})
