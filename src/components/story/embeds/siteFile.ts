/**
 * Returns the URL of the image or document in an embed's HTML, which is on the station's site. Empty when the HTML has
 * no `src`.
 */
export function generateFullURL(baseUrl: string, html: string): string {
  const [, path] = /src="([^"\n]*)"/.exec(html) ?? []
  return path === undefined ? '' : `${baseUrl}/${path.trim().replace(/^\/+/, '')}`
}
