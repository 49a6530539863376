const TITLES: Record<string, string> = {
  '/local': 'Local News',
  '/nation-world': 'Nation & World',
  '/sports': 'Sports',
  '/entertainment': 'Entertainment',
  '/': 'Top Stories',
}

/** Title of a common section by its path. Empty for other sections. */
export const formatSectionTitle = (sectionPath = ''): string => TITLES[sectionPath] ?? ''
