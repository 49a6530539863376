const PATHS: Record<string, string> = {
  '/local': '/news/local',
  '/nation-world': '/news/nation-world',
  '/entertainment': '/news/entertainment',
}

/** The path on the site of a section that may be given by its key. */
export const resolveSectionPath = (section: string): string => PATHS[section] ?? section
