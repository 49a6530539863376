/** Splits a URL into its path and query. Ignores everything after a second "?". */
function split(url: string) {
  const [path = '', query = ''] = url.split('?')
  return { path, query: new URLSearchParams(query) }
}

/** Id of the video in a YouTube URL. Empty if there is none. */
export function getVideoId(url: string): string {
  const { path, query } = split(url)
  const named = query.getAll('v')
  if (named.length > 1) return ''
  if (named[0]) return named[0]
  const last = path.split('/').pop() ?? ''
  return ['embed', 'watch'].includes(last) ? '' : last
}

/** Start time from a YouTube URL. By default "0". */
export const getVideoStart = (url: string): string => split(url).query.getAll('t').join(',') || '0'
