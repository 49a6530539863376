/** URL of the file on the station's site that the HTML shows. Empty when the HTML has no `src`. */
export function generateFullURL(baseUrl: string, html: string): string {
  const [, path] = /src="([^"\n]*)"/.exec(html) ?? []
  return path === undefined ? '' : `${baseUrl}/${path.trim().replace(/^\/+/, '')}`
}
