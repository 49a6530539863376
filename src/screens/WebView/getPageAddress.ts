/** The address with which the page is loaded: it tells the page that it runs inside the app. */
export function getPageAddress(uri: string): string {
  const [, page = '', fragment = ''] = /^([^#]*)(.*)$/s.exec(uri) ?? []
  const [, withoutLastSlash = page] = /(https:\/\/[^/]+\/.*?)\/?$/s.exec(page) ?? []
  return `${withoutLastSlash}${/[=&]/.test(page) ? '&' : '?'}app=true${fragment}`
}
