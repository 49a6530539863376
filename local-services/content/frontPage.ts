import type { Newsroom, NewsStory } from './newsroom'

/** Groups of Top Stories. The app identifies "LOCAL NEWS" by its title. */
const groups = [
  { title: 'LOCAL NEWS', section: '/news/local' },
  { title: 'WEATHER', section: '/weather' },
  { title: 'NATION & WORLD', section: '/news/nation-world' },
  { title: 'SPORTS', section: '/sports' },
  { title: 'ENTERTAINMENT', section: '/news/entertainment' },
  { title: 'COMMUNITY', section: '/news/community' },
] as const

export type Group = { title: string; stories: NewsStory[] }

const storiesOf = (newsroom: Newsroom, section: string) =>
  newsroom.inSection(section).filter((story) => !story.hasAlertCard)

/** Stories for the top of the front page. Takes a story from each section in turn, so that no subject dominates. */
function leads(newsroom: Newsroom): NewsStory[] {
  const sources = ['/traffic', '/news/politics', '/news/crime', '/weather', '/news/education', '/sports'].map(
    (section) => storiesOf(newsroom, section).filter(({ sponsor }) => !sponsor),
  )
  return Array.from({ length: 12 }, (_, round) => sources.map((stories) => stories[round]))
    .flat()
    .filter((story) => story !== undefined)
}

/** Top Stories in groups of at most `size` stories. Each story is in one group only. */
export function frontPage(newsroom: Newsroom, size: number): Group[] {
  const taken = new Set<NewsStory>()
  const take = (stories: NewsStory[]) => {
    const chosen = stories.filter((story) => !taken.has(story)).slice(0, size)
    chosen.forEach((story) => taken.add(story))
    return chosen
  }
  return [
    { title: 'Top Stories', stories: take(leads(newsroom)) },
    ...groups.map(({ title, section }) => ({ title, stories: take(storiesOf(newsroom, section)) })),
  ]
}

/** All stories in the order in which Top Stories shows them: first the stories in groups, then all others. */
export function frontPageOrder(newsroom: Newsroom, size: number): NewsStory[] {
  const first = frontPage(newsroom, size).flatMap(({ stories }) => stories)
  const shown = new Set(first)
  return [...first, ...storiesOf(newsroom, '/').filter((story) => !shown.has(story))]
}
