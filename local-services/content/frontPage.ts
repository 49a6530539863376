import type { Newsroom, NewsStory } from './newsroom'

/** The groups of Top Stories. The app looks for "LOCAL NEWS" by its title. */
const groups = [
  { title: 'LOCAL NEWS', section: '/news/local' },
  { title: 'WEATHER', section: '/weather' },
  { title: 'NATION & WORLD', section: '/news/nation-world' },
  { title: 'SPORTS', section: '/sports' },
  { title: 'ENTERTAINMENT', section: '/news/entertainment' },
  { title: 'COMMUNITY', section: '/news/community' },
] as const

export type Group = { title: string; stories: NewsStory[] }

/** What leads the page: the newest of each in turn, so that no subject fills it. */
function leads(newsroom: Newsroom): NewsStory[] {
  const sources = ['/traffic', '/news/politics', '/news/crime', '/weather', '/news/education', '/sports'].map(
    (section) => newsroom.inSection(section).filter(({ sponsor }) => !sponsor),
  )
  return Array.from({ length: 12 }, (_, round) => sources.map((stories) => stories[round]))
    .flat()
    .filter((story) => story !== undefined)
}

/** Top Stories in groups of `size`; no story stands in two of them. */
export function frontPage(newsroom: Newsroom, size: number): Group[] {
  const taken = new Set<NewsStory>()
  const take = (stories: NewsStory[]) => {
    const chosen = stories.filter((story) => !taken.has(story)).slice(0, size)
    chosen.forEach((story) => taken.add(story))
    return chosen
  }
  return [
    { title: 'Top Stories', stories: take(leads(newsroom)) },
    ...groups.map(({ title, section }) => ({ title, stories: take(newsroom.inSection(section)) })),
  ]
}

/** All stories in the order in which Top Stories pages through them: the groups, then the rest. */
export function frontPageOrder(newsroom: Newsroom, size: number): NewsStory[] {
  const first = frontPage(newsroom, size).flatMap(({ stories }) => stories)
  const shown = new Set(first)
  return [...first, ...newsroom.all().filter((story) => !shown.has(story))]
}
