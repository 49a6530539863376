/*
 * Checks that entities are decoded only once, that a bare ampersand survives, and that values
 * other than strings give an empty string.
 */
import { decodeHtmlEntities } from './decodeHtmlEntities'

test.each([
  ['Fish &amp; chips &#8217;til 9 &#x2014; free', 'Fish & chips ’til 9 — free'],
  ['caf&eacute; &quot;Nord&quot;', 'café "Nord"'],
  ['a &lt;b&gt; c', 'a <b> c'],
  ['AT&T &amp;amp; more', 'AT&T &amp; more'],
  [undefined, ''],
  [null, ''],
  [5 as never, ''],
])('decodes the HTML entities in %p', (text, expected) => {
  expect(decodeHtmlEntities(text)).toBe(expected)
})
