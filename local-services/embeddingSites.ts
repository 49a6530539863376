/*
 * Answers requests for social media embeds with small scripts and one HTML page, all kept as
 * strings. The three scripts that draw posts start with the source of `drawPost`, because each has
 * to work alone in the page that loads it. They then draw when the page calls a global object or
 * when it has loaded. `script` turns such a source into a service.
 */
import { text, type Service } from './http'

/** Source of a function that draws a social post with one link. The scripts below include it. */
const drawPost = `function drawPost(place, color, author, words, url) {
  var post = document.createElement('div')
  post.style.cssText = 'box-sizing:border-box;width:100%;padding:16px;border:1px solid #9aa5b1;border-radius:12px;font:16px/1.45 system-ui,sans-serif;color:#1b2330;background:#fff'
  var name = document.createElement('strong')
  name.textContent = author
  name.style.color = color
  var message = document.createElement('p')
  message.textContent = words
  message.style.margin = '8px 0 12px'
  var link = document.createElement('a')
  link.href = url
  link.textContent = 'See the post'
  link.style.color = color
  post.append(name, message, link)
  place.replaceChildren(post)
}`

/**
 * Draws when the page calls `FB.init`. On `load`, the listener calls the page's own `fbAsyncInit`,
 * if there is one, which is the usual place for that call. A URL that contains `video` selects the
 * first text. The attribute marks a place as drawn.
 */
const facebook = `${drawPost}
window.FB = { init: function () {
  document.querySelectorAll('.fb-post, .fb-video').forEach(function (place) {
    var url = place.dataset.href
    drawPost(place, '#1565c0', 'Port Alden Ferries', url.includes('video')
      ? 'Watch the crew raise the ramp by hand.' : 'The 7:10 boat runs again. Thank you for waiting with us.', url)
    place.setAttribute('fb-xfbml-state', 'rendered')
  })
} }
addEventListener('load', function () { window.fbAsyncInit && window.fbAsyncInit() })`

/**
 * Draws when the page calls `createTweet`, and resolves with the new post. The dark colors have to
 * come after `drawPost`, because they override the inline style that it sets on the same element.
 */
const twitter = `${drawPost}
window.twttr = { widgets: { createTweet: function (id, place, options) {
  drawPost(place, '#0b7285', 'Harbor Watch', 'Fog over Lower Quay. Boats sound their horns. (' + id + ')', 'https://twitter.com/harborwatch/status/' + id)
  if (options.theme === 'dark') {
    place.firstChild.style.background = '#16202c'
    place.firstChild.style.color = '#e8edf3'
  }
  return Promise.resolve(place.firstChild)
} } }`

/**
 * Needs no call from the page. It takes each link from the attribute `data-instgrm-permalink` and
 * runs once on `load`, so it doesn't draw places that are added later.
 */
const instagram = `${drawPost}
addEventListener('load', function () {
  document.querySelectorAll('.instagram-media').forEach(function (place) {
    drawPost(place, '#ad1457', 'portalden.pictures', 'First light from the car deck.', place.dataset.instgrmPermalink)
    place.style.margin = '0'
  })
})`

/**
 * Adds an iframe that contains a second iframe with social posts. The app only reads the URL of the second iframe, so
 * the posts don't have to load.
 */
const tagboard = `addEventListener('load', function () {
  var inner = document.implementation.createHTMLDocument()
  inner.body.innerHTML = '<iframe class="smart-panel-iframe" src="https://panels.tagboard.com/ferries?embedded=true"></iframe>'
  var frame = document.createElement('iframe')
  frame.className = 'tagboard-iframe'
  Object.defineProperty(frame, 'contentDocument', { value: inner })
  document.body.append(frame)
})`

const panel = `<!doctype html><meta name="viewport" content="width=device-width">
<body style="margin:0;padding:16px;font:16px/1.45 system-ui,sans-serif;background:#eef3f7;color:#1b2330">
<h3 style="margin:0 0 8px">#PortAldenFerries</h3>
${['Best coffee is on the upper deck.', 'Saw two orcas at Skerry Point!', 'Standing room only at 5:15.']
  .map((words) => `<p style="margin:0 0 8px;padding:12px;border-radius:8px;background:#fff">${words}</p>`)
  .join('')}`

const script = (body: string): Service => {
  // Built once and returned for each request, so callers must not modify it.
  const answer = text(body, 'text/javascript')
  return () => answer
}

/** Simplified versions of the scripts that social posts in stories load. Each script draws an invented post. */
export const embeddingSites = {
  facebook: script(facebook),
  twitter: script(twitter),
  instagram: script(instagram),
  tagboard: script(tagboard),
  // A page, so it can't go through `script`, which labels its text as JavaScript.
  tagboardPanels: () => text(panel, 'text/html'),
} satisfies Record<string, Service>
