/** The address with which the page is loaded: it tells the page that it runs inside the app. */
export function getPageAddress(uri: string): string {
  const [, page = '', fragment = ''] = /^([^#]*)(.*)$/s.exec(uri.trim()) ?? []
  // A text before the address is dropped; an "http:" address may itself hold another one.
  const [, withoutLastSlash = page] = /^(?!http:).*?(https:\/\/[^/]+\/.*?)\/?$/is.exec(page) ?? []
  return `${withoutLastSlash}${/\?.*[=&]/s.test(page) ? '&' : '?'}app=true${fragment}`
}
