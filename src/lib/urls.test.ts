/*
 * Pins down what the URL helpers return at their edges: missing schemes, uppercase schemes,
 * trailing slashes, nested URLs and special characters in replacements. Several results differ
 * from what the standard `URL` class would give, so callers may depend on these exact texts.
 */
import {
  cleanEnds,
  getPath,
  isUrlPathInSections,
  isValidUrl,
  normalize,
  replaceTemplateValue,
  stripProtocol,
} from './urls'

test.each([
  ['example.tv', true],
  ['example.com/', true],
  ['https://www.example.com/news?page=2#top', true],
  ['localhost', false],
  ['https://example.com:8080/', false],
  ['HTTPS://example.com', false],
  ['ftp://example.com', false],
  ['127.0.0.1', false],
  ['/news/local', false],
  ['example.com/two words', false],
  ['', false],
  [undefined, false],
])('checks whether %p is a web URL: %p', (text, valid) => expect(isValidUrl(text)).toBe(valid))

// The query goes together with the slash before it, while a fragment stays. Text that does not
// begin with a lowercase scheme comes back unchanged, including its trailing slash.
test.each([
  ['https://www.example.com', '/'],
  ['https://www.example.com/', '/'],
  ['https://www.example.com/news/local/?page=2', '/news/local'],
  ['https://www.example.com/news#top', '/news#top'],
  ['https://www.example.com/out?to=https://other.example/there', '/there'],
  ['HTTPS://www.example.com/news', 'HTTPS://www.example.com/news'],
  ['/news/local/', '/news/local/'],
])('returns the path of %p: %p', (url, path) => expect(getPath(url)).toBe(path))

test.each([
  ['/', ''],
  ['/news/local/', 'news/local'],
  ['///news///', '//news//'],
])('removes one slash from each end of %p: %p', (path, clean) => expect(cleanEnds(path)).toBe(clean))

// The double slash after the scheme must survive, or the URL would lose its host.
test.each([
  ['https://assets.example/common//icons///a.svg', 'https://assets.example/common/icons/a.svg'],
  ['/1234/KPAL/News_App//Watch/', '/1234/KPAL/News_App/Watch/'],
])('removes repeated slashes from %p: %p', (text, normal) => expect(normalize(text)).toBe(normal))

// In a plain replacement string, `String.replace` would expand "$&" to the match and "$'" to the
// text after it.
test('replaces the first match of a string, and every match of a global pattern, with the literal value', () => {
  expect(replaceTemplateValue('{{a}} {{a}}', '{{a}}', "$&$'")).toBe("$&$' {{a}}")
  expect(replaceTemplateValue('{{a}} {{a}}', /{{a}}/g, '$1')).toBe('$1 $1')
})

test('matches a URL to a section by its exact path, ignoring query and fragment', () => {
  const sections = ['/weather/closings']
  expect(isUrlPathInSections('https://www.example.com/weather/closings?a=1#b', sections)).toBe(true)
  expect(isUrlPathInSections('https://www.example.com/weather/closings/', sections)).toBe(false)
  expect(isUrlPathInSections('/weather/closings', sections)).toBe(false)
  expect(stripProtocol('http://example.com/x')).toBe('example.com/x')
})
