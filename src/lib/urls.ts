const ADDRESS = /^(https?:\/\/)?[a-zA-Z0-9.-]+\.[a-zA-Z]{2,}([/?#]\S*)?$/

/** True for a web address, with or without its scheme: a host with a top-level domain, no port. */
export const isValidUrl = (text = ''): boolean => ADDRESS.test(text)

/** A query often holds a token, which is another one each time that the service is asked. */
export const withoutQuery = (url: string): string => url.replace(/[?#].*$/s, '')

export const stripProtocol = (url: string): string => url.replace(/^https?:\/\//, '')

/** Takes one "/" off each end. */
export const cleanEnds = (path: string): string => path.replace(/^\//, '').replace(/\/$/, '')

/** The path of an absolute address, its fragment included; anything else comes back as it is. */
export function getPath(url: string): string {
  if (!/^[a-z0-9]+:\/\//.test(url) || /\s/.test(url)) return url
  const path = url.replace(/^.*:\/\/[^/]*/, '').replace(/\?.*$/, '')
  return path.replace(/(?<=.)\/$/, '') || '/'
}

/** Encodes any text for an address: `encodeURIComponent` throws at one that was cut within an emoji. */
export const encodeText = (text: string): string =>
  encodeURIComponent(text.replace(/[\ud800-\udfff]/gu, '\ufffd'))

/** A text that was not encoded well stands as it is. */
export function decodeText(text = ''): string {
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}

/** Fills a placeholder: a text at its first occurrence, a global pattern at each. */
export const replaceTemplateValue = (template: string, pattern: string | RegExp, value: string): string =>
  template.replace(pattern, () => value)

export function isUrlPathInSections(url: string, paths: readonly string[]): boolean {
  try {
    return paths.includes(new URL(url).pathname)
  } catch {
    return false
  }
}

/** Makes each run of "/" a single one, but for the "//" after a scheme. */
export const normalize = (text: string): string => text.replace(/(?<!:)\/{2,}/g, '/')

/** With or without its scheme; all else is a path or a file's name. */
export const isFullAddress = (url: string): boolean => /^(http|\/\/)/.test(url)
