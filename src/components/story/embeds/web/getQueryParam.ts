/** A parameter of an address; without it, or when the address has several "?", what follows "href=". */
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
