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

/** Top Stories in groups of `size`; no story stands in two of them. */
export function frontPage(newsroom: Newsroom, size: number): Group[] {
  const taken = new Set<NewsStory>()
  const take = (stories: NewsStory[]) => {
    const chosen = stories.filter((story) => !taken.has(story)).slice(0, size)
    chosen.forEach((story) => taken.add(story))
    return chosen
  }
  const leads = newsroom.all().filter((story) => !story.sponsor)
  return [
    { title: 'Top Stories', stories: take(leads) },
    ...groups.map(({ title, section }) => ({ title, stories: take(newsroom.inSection(section)) })),
  ]
}

/** All stories in the order in which Top Stories pages through them: the groups, then the rest. */
export function frontPageOrder(newsroom: Newsroom, size: number): NewsStory[] {
  const first = frontPage(newsroom, size).flatMap(({ stories }) => stories)
  const shown = new Set(first)
  return [...first, ...newsroom.all().filter((story) => !shown.has(story))]
}
