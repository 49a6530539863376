/** The address with which the page is loaded: it tells the page that it runs inside the app. */
export function getPageAddress(uri: string): string {
  const [, withoutLastSlash = uri] = /(https:\/\/[^/]+\/.*?)\/?$/s.exec(uri) ?? []
  return `${withoutLastSlash}${/[=&]/.test(uri) ? '&' : '?'}app=true`
}
