/** Path of a URL. For other strings, the part before the query. */
function pathOf(text: string): string {
  const isUrl = /^([a-z][a-z0-9+.-]*:|\/\/)/i.test(text)
  try {
    if (isUrl) return new URL(text.startsWith('//') ? `https:${text}` : text).pathname
  } catch {
    // The string is not a valid URL.
  }
  return text.replace(/\?.*$/s, '')
}

/** Converts a screen class, which can be a URL or a path, to the form "/news/local". */
export function normalizeScreenClassPath(screenClass: string | null | undefined): string | undefined {
  const text = screenClass?.trim()
  if (!text) return undefined
  const path = `/${pathOf(text.replace(/#.*$/s, '')).trim()}`.replace(/\/{2,}/g, '/')
  return path.length > 1 ? path.replace(/\/$/, '') : path
}

/** Screen class for the photo gallery of a story, for example "/news/gallery/the-story". */
export function normalizeGalleryScreenClassPath(screenClass: string | null | undefined): string | undefined {
  const path = normalizeScreenClassPath(screenClass)
  const segments = path?.split('/').filter(Boolean)
  if (!segments || segments.at(-2) === 'gallery') return path
  return `/${[...segments.slice(0, -1), 'gallery', ...segments.slice(-1)].join('/')}`
}
