/** The file on the station's site that an HTML snippet shows; empty when it shows none. */
export function generateFullURL(baseUrl: string, html: string): string {
  const [, path] = /src="([^"\n]*)"/.exec(html) ?? []
  return path === undefined ? '' : `${baseUrl}/${path.trim().replace(/^\/+/, '')}`
}
