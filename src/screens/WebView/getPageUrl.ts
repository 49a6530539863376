/** Returns the URL with the parameter `app=true`, which tells the page that it runs inside the app. */
export function getPageUrl(uri: string): string {
  const [, page = '', fragment = ''] = /^([^#]*)(.*)$/s.exec(uri.trim()) ?? []
  // Removes any text before an "https:" URL, and a slash at its end, unless the slash is the whole path. Skips "http:"
  // URLs, because their query may contain an "https:" URL.
  const [, withoutLastSlash = page] = /^(?!http:).*?(https:\/\/[^/]+\/.*?)\/?$/is.exec(page) ?? []
  return `${withoutLastSlash}${/\?.*[=&]/s.test(page) ? '&' : '?'}app=true${fragment}`
}
