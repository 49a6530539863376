import { random, uuid, type Random } from '../random'
import type { Beat, Idea, Scene } from './beat'
import { entertainmentBeats } from './entertainment'
import { slotFiller } from './fillSlots'
import { localBeats } from './local'
import { longRead } from './longRead'
import { moreBeats, sponsoredIdeas } from './more'
import { nationWorldBeats } from './nationWorld'
import { sportsBeats } from './sports'

const MINUTE = 60_000
const HOUR = 60 * MINUTE

export type NewsStory = {
  uuid: string
  slug: string
  title: string
  summary: string
  /** Site paths of the sections that contain the story. The first one is part of the story's URL. */
  sections: readonly string[]
  topics: readonly string[]
  scene: Scene
  publishedDate: number
  updatedDate: number
  status?: 'new' | 'updated' | 'developing' | 'exclusive'
  sponsor?: string
  videoSeconds?: number
  galleryCount: number
  /** Whether Top Stories shows a card with an alert about the same subject, instead of this story. */
  hasAlertCard?: boolean
  /** HTML body that a test or a demo has provided. */
  html?: string
  /** Text of a story about an alert. */
  paragraphs?: readonly string[]
  /** Source of the generated body when `html` and `paragraphs` are missing. */
  beat?: Beat
  /** Replaces slots such as {person} in the body's texts with the same values as in the title. */
  fill: (text: string) => string
}

export type NewStory = Partial<Omit<NewsStory, 'fill' | 'beat'>> & { title: string; section?: string }

const beats = [...localBeats, ...nationWorldBeats, ...sportsBeats, ...entertainmentBeats, ...moreBeats]

const slugOf = (title: string) =>
  title
    .toLowerCase()
    .normalize('NFD')
    .replace(/[^a-z0-9\s-]/g, '')
    .trim()
    .split(/[\s-]+/)
    .slice(0, 9)
    .join('-')

/** Generates the stories of one server run, newest first. Their ages count from the start of the server. */
export function createNewsroom(now = Date.now()) {
  let stories = write(now)
  const bySection = new Map<string, NewsStory[]>()

  const inSection = (path: string): NewsStory[] => {
    const section = path.replace(/\/+$/, '') || '/'
    let found = bySection.get(section)
    if (!found) {
      found = section === '/' ? stories : stories.filter((story) => belongs(story, section))
      bySection.set(section, found)
    }
    return found
  }

  return {
    all: () => stories,
    inSection,
    /** Finds a story by id or slug. Some URLs end with a hyphen that the slug doesn't have. */
    find: (id: string) => stories.find((story) => story.uuid === id || story.slug === id.replace(/-$/, '')),
    /** Adds a story. Without a date, it is the newest one of its section and of all stories. */
    add({ title, section = '/news/local', publishedDate = Date.now(), ...given }: NewStory): NewsStory {
      const fill = slotFiller(random(title))
      const beat = beats.find((candidate) => candidate.sections[0] === section) ?? beats[0]!
      const story: NewsStory = {
        uuid: uuid(`${title}${publishedDate}`),
        slug: slugOf(title),
        summary: fill(beat.facts[0]!),
        sections: [section],
        topics: beat.topics,
        scene: 'city',
        publishedDate,
        updatedDate: publishedDate,
        status: 'new',
        galleryCount: 0,
        beat,
        fill,
        ...given,
        title,
      }
      stories = [story, ...stories].sort((one, other) => other.publishedDate - one.publishedDate)
      bySection.clear()
      return story
    },
  }
}

export type Newsroom = ReturnType<typeof createNewsroom>

function belongs(story: NewsStory, section: string): boolean {
  const topic = /^\/topic\/(.+)$/.exec(section)?.[1]
  if (topic) return story.topics.some((name) => name.toLowerCase() === topic.toLowerCase())
  return story.sections.some((path) => path === section || path.startsWith(`${section}/`))
}

function write(now: number): NewsStory[] {
  const luck = random('port alden')
  const ideas = beats.flatMap((beat) => beat.ideas.map((idea) => ({ beat, idea })))
  // Headlines with a slot, such as {place}, are used up to three times, each time with another place or person.
  const again = ideas.filter(({ idea }) => idea[0].includes('{'))
  const rounds = [ideas, again, again].map((round) => luck.shuffle(round))

  const titles = new Set<string>()
  let age = 4 * MINUTE
  const drafts = rounds.flatMap((round, nth) =>
    round.flatMap(({ beat, idea }) => {
      age += titles.size < 25 ? luck.between(3, 14) * MINUTE : luck.between(15, 95) * MINUTE
      const story = draft(beat, idea, now - age, now, random(`${idea[0]} ${nth}`))
      if (titles.has(story.title)) return []
      titles.add(story.title)
      return [story]
    }),
  )
  return withLongRead(withSponsored(drafts, luck))
}

/**
 * Replaces a story about ferries with the long read. Skips the newest stories, so that the long read is at least a day
 * old.
 */
function withLongRead(stories: NewsStory[]): NewsStory[] {
  const at = stories.findIndex(({ topics }, nth) => nth > 60 && topics.includes('Ferries'))
  const title = 'Twenty-four hours on the Port Alden ferries'
  const story = {
    ...stories[at]!,
    title,
    slug: slugOf(title),
    summary: 'We rode along from first light to last line.',
  }
  return stories.with(at, { ...story, html: longRead(story) })
}

function draft(
  beat: Beat,
  [title, summary, scene]: Idea,
  publishedDate: number,
  now: number,
  luck: Random,
): NewsStory {
  const fill = slotFiller(luck)
  const headline = fill(title)
  const age = now - publishedDate
  const updated = luck.chance(0.35)
  const updatedDate = updated
    ? publishedDate + Math.min(luck.between(9, 240) * MINUTE, age * 0.8)
    : publishedDate
  const id = uuid(headline)
  return {
    uuid: id,
    slug: `${slugOf(headline)}-${id.slice(0, 4)}`,
    title: headline,
    summary: fill(summary),
    sections: beat.sections,
    topics: beat.topics,
    scene,
    publishedDate,
    updatedDate: Math.round(updatedDate),
    status: statusOf(age, updated, luck),
    videoSeconds: luck.chance(0.3) ? luck.between(38, 330) : undefined,
    galleryCount: luck.chance(0.2) ? luck.between(4, 12) : 0,
    beat,
    fill,
  }
}

function statusOf(age: number, updated: boolean, luck: Random): NewsStory['status'] {
  if (age < 1.5 * HOUR) return luck.chance(0.6) ? 'new' : undefined
  if (age < 12 * HOUR && updated) return 'updated'
  if (age < 8 * HOUR && luck.chance(0.12)) return 'developing'
  return luck.chance(0.03) ? 'exclusive' : undefined
}

/** Adds a sponsored story after every 14 stories. It is a minute older than the story before it. */
function withSponsored(stories: NewsStory[], luck: Random): NewsStory[] {
  return stories.flatMap((story, at) => {
    if (at % 14 !== 9) return [story]
    const [sponsor, title, summary, scene] = sponsoredIdeas[((at - 9) / 14) % sponsoredIdeas.length]!
    const id = uuid(`${sponsor}${at}`)
    const paid: NewsStory = {
      ...story,
      uuid: id,
      slug: `${slugOf(title)}-${id.slice(0, 4)}`,
      title,
      summary,
      scene,
      sponsor,
      topics: ['Sponsored'],
      publishedDate: story.publishedDate - MINUTE,
      updatedDate: story.publishedDate - MINUTE,
      status: undefined,
      videoSeconds: undefined,
      galleryCount: 0,
      fill: slotFiller(luck),
    }
    return [story, paid]
  })
}
