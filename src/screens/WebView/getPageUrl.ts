/** Returns the URL with the parameter `app=true`, which tells the page that it runs inside the app. */
export function getPageUrl(uri: string): string {
  const [, page = '', fragment = ''] = /^([^#]*)(.*)$/s.exec(uri.trim()) ?? []
  // Removes any text before an "https:" URL. An "http:" URL stays whole, because it may itself contain an "https:" URL.
  const [, withoutLastSlash = page] = /^(?!http:).*?(https:\/\/[^/]+\/.*?)\/?$/is.exec(page) ?? []
  return `${withoutLastSlash}${/\?.*[=&]/s.test(page) ? '&' : '?'}app=true${fragment}`
}
