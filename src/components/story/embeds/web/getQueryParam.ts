/**
 * Returns a query parameter. If it can't be found, for example because the URL has a second "?", returns everything
 * after "href=".
 */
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
