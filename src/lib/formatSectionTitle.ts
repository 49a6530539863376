const TITLES: Record<string, string> = {
  '/local': 'Local News',
  '/nation-world': 'Nation & World',
  '/sports': 'Sports',
  '/entertainment': 'Entertainment',
  '/': 'Top Stories',
}

/** The title of a well-known section by its key; an empty text for any other. */
export const formatSectionTitle = (sectionPath = ''): string => TITLES[sectionPath] ?? ''
