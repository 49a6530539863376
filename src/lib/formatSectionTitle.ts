const TITLES: Record<string, string> = {
  '/local': 'Local News',
  '/nation-world': 'Nation & World',
  '/sports': 'Sports',
  '/entertainment': 'Entertainment',
  '/': 'Top Stories',
}

/** Returns the title of a common section, or an empty string for other sections. */
export const formatSectionTitle = (sectionPath = ''): string => TITLES[sectionPath] ?? ''
