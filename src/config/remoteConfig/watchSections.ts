type WatchSection = {
  /** The section's identity: "Live", "What's New" and "Weather" behave in ways of their own. */
  name: string
  /** Follows the station's site slug in the watch service's path. */
  url: string
  dfpAdUnit: string
  /** 1 asks for the section's featured list beside its first page; by default as in the app's section of the name. */
  featuredType?: number
  /** The types of video that the section takes: 1 live stream, 2 clip of a live broadcast, 3 on demand. */
  videoType: number[]
  /** In a language that it lacks, the section has its own name. */
  languageCodeToDisplayName?: Record<string, string>
  /** Videos a page; without it the section takes `watchSectionDefaultConfig`'s. */
  pageSize?: number
}

export const DEFAULT_WATCH_DEFAULT_SECTIONS: WatchSection[] = [
  {
    name: 'Live',
    url: '/',
    dfpAdUnit: 'Watch',
    featuredType: 1,
    videoType: [1],
    languageCodeToDisplayName: { 'us-en': 'LIVE', es: 'EN VIVO' },
  },
  {
    name: "What's New",
    url: '/',
    dfpAdUnit: 'Watch',
    featuredType: 1,
    videoType: [1, 2, 3],
    languageCodeToDisplayName: { 'us-en': "What's New", es: 'Qué hay de nuevo' },
  },
  {
    name: 'Featured',
    url: '/',
    dfpAdUnit: 'Watch',
    featuredType: 1,
    videoType: [2, 3],
    languageCodeToDisplayName: { 'us-en': 'Featured', es: 'Destacados' },
  },
]

export const DEFAULT_WATCH_SECTIONS: WatchSection[] = [
  {
    name: 'Weather',
    url: '/weather',
    dfpAdUnit: 'Watch',
    featuredType: 1,
    videoType: [3, 2],
    languageCodeToDisplayName: { 'us-en': 'Weather', es: 'Clima' },
  },
  {
    name: 'Local',
    url: '/news/local',
    dfpAdUnit: 'Watch',
    featuredType: 0,
    videoType: [3],
    languageCodeToDisplayName: { 'us-en': 'Local', es: 'Local' },
  },
  {
    name: 'Nation & World',
    url: '/news/nation-world',
    dfpAdUnit: 'Watch',
    featuredType: 0,
    videoType: [3],
    languageCodeToDisplayName: { 'us-en': 'Nation & World', es: 'Nación y mundo' },
  },
  {
    name: 'Sports',
    url: '/sports',
    dfpAdUnit: 'Watch',
    featuredType: 0,
    videoType: [3],
    languageCodeToDisplayName: { 'us-en': 'Sports', es: 'Deportes' },
  },
  {
    name: 'Entertainment',
    url: '/news/entertainment',
    dfpAdUnit: 'Watch',
    featuredType: 0,
    videoType: [3],
    languageCodeToDisplayName: { 'us-en': 'Entertainment', es: 'Entretenimiento' },
  },
]
