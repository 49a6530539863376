type WatchSection = {
  /** Identifies the section. Don't rename "Live", "What's New" and "Weather": the code has special rules for them. */
  name: string
  /** Path of the section. The app requests `/{siteSlug}{url}` from the Watch service. */
  url: string
  /** Has no effect. */
  dfpAdUnit: string
  /**
   * With 1, the section's first page also contains its featured videos. If the value is missing, the value of the
   * default section with the same name applies.
   */
  featuredType?: number
  /**
   * Types of video that the section contains: 1 is a live stream, 2 a clip of a live broadcast, 3 a video on demand.
   */
  videoType: number[]
  /** Titles of the section by language. In other languages, its title is `name`. */
  languageCodeToDisplayName?: Record<string, string>
  /** Number of videos per page. The default is in `watchSectionDefaultConfig`. */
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
