/** Splits an address into its path and its first query; what follows a second "?" belongs to neither. */
function split(url: string) {
  const [path = '', query = ''] = url.split('?')
  return { path, query: new URLSearchParams(query) }
}

/** The id of the video behind an address of the video site; empty when there is none. */
export function getVideoId(url: string): string {
  const { path, query } = split(url)
  const named = query.getAll('v')
  if (named.length > 1) return ''
  if (named[0]) return named[0]
  const last = path.split('/').pop() ?? ''
  return ['embed', 'watch'].includes(last) ? '' : last
}

/** Where the video starts, as its address tells. */
export const getVideoStart = (url: string): string => split(url).query.getAll('t').join(',') || '0'
