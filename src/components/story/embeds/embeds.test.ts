/*
 * Checks the helpers that read an embed's HTML, URLs and messages, and the scripts that run inside
 * its web page. Most tests are tables of input and expected result. The script tests evaluate the
 * script's text in the test's own window, where a mock of `ReactNativeWebView` collects what the
 * page would send to the app.
 */
import { simulator } from '@/platform/simulator.web'
import { getLiveImageUrl } from './attributes'
import { getPdfDescription } from './PdfEmbed'
import { generateFullURL } from './siteFile'
import { getTemplate } from './web/facebookPage'
import { firstFrameSource } from './web/firstFrameSource'
import { getQueryParam } from './web/getQueryParam'
import {
  FRAME_MARK,
  GET_DYNAMIC_WINDOW_HEIGHT,
  KEEP_FORMS_IN_PAGE,
  REPORT_FRAME_FOCUS,
} from './web/pageScripts'
import { readHeight } from './web/readHeight'
import { parsePanelUrl } from './web/UniversalHtmlEmbed'
import { readVideoUrl } from './web/YouTubeEmbed'

const SITE = 'https://site.test'

// The pattern looks for `src="` anywhere, so `data-src` matches too and the first match wins.
// Single quotes don't match. Spaces and leading slashes are removed from the path.
test.each([
  ['<img src="  ///maps/radar.jpg ">', `${SITE}/maps/radar.jpg`],
  ['<iframe data-src="agenda.pdf" src="other.pdf">', `${SITE}/agenda.pdf`],
  ["<img src='radar.jpg'>", ''],
])('%s shows the file %p', (html, url) => expect(generateFullURL(SITE, html)).toBe(url))

// The dot in the pattern doesn't match a line break, so a description over two lines is not found.
test.each([
  ['<iframe></iframe><div>The agenda</div>', 'The agenda'],
  ['<div class="a">No</div>', ''],
  ['<div>Over\ntwo lines</div>', ''],
])('a PDF embed with the HTML %p has the description %p', (html, text) =>
  expect(getPdfDescription(html)).toBe(text),
)

// The last column is the number of reported errors. For `{}`, reading `url` of undefined throws,
// while a null `url` reaches the explicit `throw`. Both end in the same `catch`.
test.each([
  ['{"medium16x9":{"url":"/a.jpg"}}', `${SITE}/a.jpg`, 0],
  ['{"medium16x9":{"url":null}}', '', 1],
  ['{}', '', 1],
  [undefined, '', 1],
])('a broadcast with the renditions %p has the image %p', (renditions, picture, reports) => {
  // A new list for each row, so that reports of earlier rows don't count.
  simulator.lists = { errors: [] }
  expect(getLiveImageUrl(renditions, SITE)).toBe(picture)
  expect(simulator.lists.errors).toHaveLength(reports)
})

// The second row expects an unencoded `&` to remain part of the link. `%E0%A4%A` is an incomplete
// percent-encoding, which must give an empty string and not an exception.
test.each([
  ['https://fb.test/post.php?width=500&href=https%3A%2F%2Ffb.test%2Fa%3Fb', 'https://fb.test/a?b'],
  ['https://fb.test/post.php?x?href=https%3A%2F%2Ffb.test%2Fa&b=c', 'https://fb.test/a&b=c'],
  ['https://fb.test/post.php?href=%E0%A4%A', ''],
  ['https://fb.test/post.php', ''],
])('the link in %s is %p', (url, address) => expect(getQueryParam(url, 'href')).toBe(address))

// The tag may be in capitals, `&amp;` in its URL becomes `&`, and the first of two iframes counts.
test('finds the iframe of a post, and escapes its URL in the page', () => {
  expect(firstFrameSource('<p><IFRAME width=1 src="https://fb.test/?a=1&amp;b=2"><iframe src="no">')).toBe(
    'https://fb.test/?a=1&b=2',
  )
  expect(firstFrameSource('<p>none</p>')).toBe('')
  expect(getTemplate('https://fb.test/"><script>alert(1)</script>')).not.toContain('<script>alert')
})

test.each([
  ['512px', 512],
  [' 512.75', 512],
  ['auto', 0],
  ['-3', 0],
])('reads the message %p as a height of %p', (message, height) => expect(readHeight(message)).toBe(height))

// The app lets the web view scroll by itself after the message `true`. Frames with
// `scrolling="no"` or permission for full screen must answer `false`, so that a drag still moves
// the story.
test.each([
  ['<iframe src="https://forms.test"></iframe>', true],
  ['<iframe src="https://forms.test" scrolling="no"></iframe>', false],
  ['<iframe src="https://films.test" allowfullscreen></iframe>', false],
  ['<iframe src="https://films.test" allow="autoplay; fullscreen"></iframe>', false],
  ['<input>', false],
])('after a tap into %s, the page handles drags: %p', (html, takesDrags) => {
  const postMessage = jest.fn()
  Object.assign(window, { ReactNativeWebView: { postMessage } })
  document.body.innerHTML = html
  window.eval(REPORT_FRAME_FOCUS)
  ;(document.body.firstChild as HTMLElement).focus()
  // In a browser, the window loses focus when an iframe gets it. The test sends that event itself.
  window.dispatchEvent(new Event('blur'))
  expect(postMessage).toHaveBeenLastCalledWith(`${FRAME_MARK}${takesDrags}`)
  document.body.replaceChildren()
})

test('reports the height of a page that loaded before the script, and later a lower one only after a tap', () => {
  const postMessage = jest.fn()
  const observer = jest.fn((_onChange: () => void) => ({ observe: jest.fn() }))
  const activation = { isActive: false }
  Object.assign(window, { ReactNativeWebView: { postMessage }, ResizeObserver: observer })
  Object.assign(navigator, { userActivation: activation })
  jest.spyOn(document.body, 'scrollHeight', 'get').mockReturnValue(16)
  const root = jest.spyOn(document.documentElement, 'getBoundingClientRect')
  // The first call has no observer yet, so it runs the script. Later calls run the callback that
  // the script gave to `ResizeObserver`. The result is the last message so far, which stays the
  // same if a call sends nothing.
  const lastTold = (height: number) => {
    root.mockReturnValue({ height } as DOMRect)
    if (observer.mock.calls[0]) observer.mock.calls[0][0]()
    else window.eval(GET_DYNAMIC_WINDOW_HEIGHT)
    return postMessage.mock.lastCall?.[0]
  }
  // Rounded up, because 216 would cut off the last part of a pixel.
  expect(lastTold(216.4)).toBe('217')
  // One minute after the page started, growth to 300 is still reported, but the drop to 200 is not
  // until `userActivation` is active.
  jest.spyOn(performance, 'now').mockReturnValue(60_000)
  expect(lastTold(300)).toBe('300')
  expect(lastTold(200)).toBe('300')
  activation.isActive = true
  expect(lastTold(200)).toBe('200')
})

// An empty `target` submits in the page itself. The name `answers` stands for a frame and must
// survive.
test('a form that asks for a new window stays in its page, but a form may still use a frame', () => {
  document.body.innerHTML = '<form target="_blank"></form><form target="answers"></form>'
  window.eval(KEEP_FORMS_IN_PAGE)
  const forms = [...document.forms]
  forms.forEach((form) => form.dispatchEvent(new Event('submit', { bubbles: true })))
  expect(forms.map(({ target }) => target)).toEqual(['', 'answers'])
  document.body.replaceChildren()
})

// A path is resolved against the panels' host, and one `?embedded=true` is removed, so the first
// row keeps the second one. The last two rows fail because their protocol is not https.
test.each([
  ['/board?embedded=true?embedded=true', 'https://panels.tagboard.com/board?embedded=true'],
  ['https://other.test/board', 'https://other.test/board'],
  ['javascript:alert(1)', undefined],
  ['http://panels.tagboard.com/board', undefined],
])('loads the panel %s from %p', (message, address) => expect(parsePanelUrl(message)).toBe(address))

// `1m5s` is 60 + 5 = 65 seconds. A number without a unit counts as seconds, and a missing time
// gives 0.
test.each([
  ['https://www.youtube.com/watch?list=1&v=dQ-x_9&t=1m5s', { videoId: 'dQ-x_9', videoStart: 65 }],
  ['https://youtu.be/dQx?t=90', { videoId: 'dQx', videoStart: 90 }],
  ['https://www.youtube.com/embed/dQx?start=7', { videoId: 'dQx', videoStart: 7 }],
  ['www.youtube.com/shorts/dQx', { videoId: 'dQx', videoStart: 0 }],
  ['https://www.youtube.com/@station', undefined],
])('the URL %s has the video %p', (url, video) => expect(readVideoUrl(url)).toEqual(video))
