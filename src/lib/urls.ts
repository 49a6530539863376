const WEB_URL = /^(https?:\/\/)?[a-zA-Z0-9.-]+\.[a-zA-Z]{2,}([/?#]\S*)?$/

/** Accepts web URLs with or without a scheme. Rejects URLs with a port or without a top-level domain. */
export const isValidUrl = (text = ''): boolean => WEB_URL.test(text)

/** Removes query and fragment, for comparing URLs: queries often hold a token that changes with each response. */
export const withoutQuery = (url: string): string => url.replace(/[?#].*$/s, '')

export const stripProtocol = (url: string): string => url.replace(/^https?:\/\//, '')

/** Removes one "/" from each end. */
export const cleanEnds = (path: string): string => path.replace(/^\//, '').replace(/\/$/, '')

/** Path of an absolute URL, without query and trailing slash. Returns other strings unchanged. */
export function getPath(url: string): string {
  if (!/^[a-z0-9]+:\/\//.test(url) || /\s/.test(url)) return url
  const path = url.replace(/^.*:\/\/[^/]*/, '').replace(/\?.*$/, '')
  return path.replace(/(?<=.)\/$/, '') || '/'
}

/** Encodes a string for a URL. `encodeURIComponent` alone throws when the string was cut in the middle of an emoji. */
export const encodeText = (text: string): string =>
  encodeURIComponent(text.replace(/[\ud800-\udfff]/gu, '\ufffd'))

/** Decodes a string from a URL. Returns the string unchanged if its encoding is invalid. */
export function decodeText(text = ''): string {
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}

/**
 * Replaces a placeholder with `value`: its first occurrence if `pattern` is a string, every match if `pattern` is a
 * global regular expression.
 */
export const replaceTemplateValue = (template: string, pattern: string | RegExp, value: string): string =>
  template.replace(pattern, () => value)

export function isUrlPathInSections(url: string, paths: readonly string[]): boolean {
  try {
    return paths.includes(new URL(url).pathname)
  } catch {
    return false
  }
}

/** Replaces repeated slashes by one, except after the scheme. */
export const normalize = (text: string): string => text.replace(/(?<!:)\/{2,}/g, '/')

/** Whether the string is an absolute URL, or starts with "//", rather than a path or a file name. */
export const isAbsoluteUrl = (url: string): boolean => /^(http|\/\/)/.test(url)
