/** Converts the `src` in an embed's HTML, a path on the station's site, to a full URL. Empty if there is no `src`. */
export function generateFullURL(baseUrl: string, html: string): string {
  const [, path] = /src="([^"\n]*)"/.exec(html) ?? []
  return path === undefined ? '' : `${baseUrl}/${path.trim().replace(/^\/+/, '')}`
}
