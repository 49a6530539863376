import { getPdfDescription } from './PdfEmbed'
import { generateFullURL } from './siteFile'
import { getTemplate } from './web/facebookPage'
import { firstFrameSource } from './web/firstFrameSource'
import { getQueryParam } from './web/getQueryParam'
import { GET_DYNAMIC_WINDOW_HEIGHT } from './web/pageScripts'
import { readHeight } from './web/readHeight'
import { readPanelAddress } from './web/UniversalHtmlEmbed'
import { readVideoUrl } from './web/YouTubeEmbed'

const SITE = 'https://site.test'

test.each([
  ['<img src="  ///maps/radar.jpg ">', `${SITE}/maps/radar.jpg`],
  ['<iframe data-src="agenda.pdf" src="other.pdf">', `${SITE}/agenda.pdf`],
  ["<img src='radar.jpg'>", ''],
])('%s shows the file %p', (html, url) => expect(generateFullURL(SITE, html)).toBe(url))

test.each([
  ['<iframe></iframe><div>The agenda</div>', 'The agenda'],
  ['<div class="a">No</div>', ''],
  ['<div>Over\ntwo lines</div>', ''],
])('%p is described as %p', (html, text) => expect(getPdfDescription(html)).toBe(text))

test.each([
  ['https://fb.test/post.php?width=500&href=https%3A%2F%2Ffb.test%2Fa%3Fb', 'https://fb.test/a?b'],
  ['https://fb.test/post.php?x?href=https%3A%2F%2Ffb.test%2Fa&b=c', 'https://fb.test/a&b=c'],
  ['https://fb.test/post.php?href=%E0%A4%A', ''],
  ['https://fb.test/post.php', ''],
])('%s leads to %p', (url, address) => expect(getQueryParam(url, 'href')).toBe(address))

test('the frame of a post is found, and its address stays a value in the page', () => {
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
])('the message %p tells a height of %p', (message, height) => expect(readHeight(message)).toBe(height))

test('a page tells its height also when it was there before the script', () => {
  const postMessage = jest.fn()
  const observer = { observe: jest.fn() }
  Object.assign(window, { ReactNativeWebView: { postMessage }, ResizeObserver: jest.fn(() => observer) })
  jest.spyOn(document.documentElement, 'getBoundingClientRect').mockReturnValue({ height: 216.4 } as DOMRect)
  window.eval(GET_DYNAMIC_WINDOW_HEIGHT)
  expect(postMessage).toHaveBeenCalledWith('217')
})

test.each([
  ['/board?embedded=true?embedded=true', 'https://panels.tagboard.com/board?embedded=true'],
  ['https://other.test/board', 'https://other.test/board'],
  ['javascript:alert(1)', undefined],
  ['http://panels.tagboard.com/board', undefined],
])('the panel %s is shown from %p', (message, address) => expect(readPanelAddress(message)).toBe(address))

test.each([
  ['https://www.youtube.com/watch?list=1&v=dQ-x_9&t=1m5s', { videoId: 'dQ-x_9', videoStart: 65 }],
  ['https://youtu.be/dQx?t=90', { videoId: 'dQx', videoStart: 90 }],
  ['https://www.youtube.com/embed/dQx?start=7', { videoId: 'dQx', videoStart: 7 }],
  ['www.youtube.com/shorts/dQx', { videoId: 'dQx', videoStart: 0 }],
  ['https://www.youtube.com/@station', undefined],
])('%s shows %p', (url, video) => expect(readVideoUrl(url)).toEqual(video))
