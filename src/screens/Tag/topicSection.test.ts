/*
 * Checks that characters with a meaning in a URL are escaped in the request path, as "&" becomes
 * "%26", but stay as typed in the ad unit path.
 */
import { createAdUnitPath, encodeTopicPath, getTopicSection } from './topicSection'

it.each([
  ['High School Sports', '/topic/High School Sports/', '/topic/High-School Sports'],
  ['R&B', '/topic/R%26B/', '/topic/R&B'],
  ['100% C#? 1+1', '/topic/100%25 C%23%3F 1%2B1/', '/topic/100%-C#? 1+1'],
])('the request for the topic %p contains the whole name', (title, requestPath, adUnitPath) => {
  expect(encodeTopicPath(getTopicSection(title).path)).toBe(requestPath)
  expect(createAdUnitPath(title)).toBe(adUnitPath)
})
