/** The path of a web address; of anything else, what stands before its query. */
function pathOf(text: string): string {
  const isAddress = /^([a-z][a-z0-9+.-]*:|\/\/)/i.test(text)
  try {
    if (isAddress) return new URL(text.startsWith('//') ? `https:${text}` : text).pathname
  } catch {
    // Not an address after all.
  }
  return text.replace(/\?.*$/s, '')
}

/** Brings a screen class, an address or a path, into the one form "/news/local". */
export function normalizeScreenClassPath(screenClass: string | null | undefined): string | undefined {
  const text = screenClass?.trim()
  if (!text) return undefined
  const path = `/${pathOf(text.replace(/#.*$/s, '')).trim()}`.replace(/\/{2,}/g, '/')
  return path.length > 1 ? path.replace(/\/$/, '') : path
}

/** The path under which the photo gallery of a story counts: "/news/gallery/the-story". */
export function normalizeGalleryScreenClassPath(screenClass: string | null | undefined): string | undefined {
  const path = normalizeScreenClassPath(screenClass)
  const segments = path?.split('/').filter(Boolean)
  if (!segments || segments.at(-2) === 'gallery') return path
  return `/${[...segments.slice(0, -1), 'gallery', ...segments.slice(-1)].join('/')}`
}
