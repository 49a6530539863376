/** Returns a query parameter. If it is missing, or if the URL has several "?", returns everything after "href=". */
export function getQueryParam(url: string, name: string): string {
  try {
    const [, query, ...more] = url.split('?')
    for (const pair of (more.length === 0 && query?.split('&')) || []) {
      const [key = '', value = ''] = pair.split('=')
      if (decodeURIComponent(key) === name) return decodeURIComponent(value)
    }
    return decodeURIComponent(url.split('href=')[1] ?? '')
  } catch {
    return ''
  }
}
