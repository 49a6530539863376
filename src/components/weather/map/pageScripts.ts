/**
 * The radar page posts this message when it can access the document inside the map's iframe. The app then hides the
 * map's controls, which are part of that document.
 */
export const FRAME_LOADED = '1'

/** The radar page posts this message when the map's frame exists. Only used for maps with visible controls. */
export const MAP_LOADED = '2'

/** The radar page posts this message when the script of the radar service fails to load. */
export const MAP_FAILED = '3'

/**
 * Part of a script that sets `page` to the document of the map's frame. `page` is null if the frame is missing or
 * belongs to another site.
 */
const getFrameDocument = `
  var frame = document.querySelector('iframe')
  var page = frame && frame.contentDocument`

/** Script that posts the message as soon as the map's frame, or the page inside the frame, exists. */
const postWhenFound = (found: 'frame' | 'page', message: string) => `(function check() {
  clearTimeout(window.iframeCheckTimeout)${getFrameDocument}
  if (${found}) window.ReactNativeWebView.postMessage('${message}')
  else window.iframeCheckTimeout = setTimeout(check, 500)
})()`
export const iframeStateSignaler = postWhenFound('page', FRAME_LOADED)
export const mapSignaler = postWhenFound('frame', MAP_LOADED)

const layouts = 'wxmap--src-widgets-map-components-layouts'
const controls = [
  `div.${layouts}-default-top-bar-top-bar__root_sm`,
  `div.${layouts}-default-zoom-zoom__root`,
  `div.${layouts}-default-fullscreen-fullscreen__root`,
  `div.${layouts}-default-map-ui-map-ui__navbar`,
  '#__wxmap_MapboxAttribution',
  `div.${layouts}-common-timeout-timeout__root`,
]

/** Script that hides the map's controls. */
export const iframeStyleJs = `(function () {${getFrameDocument}
  if (!page) return
  var style = page.createElement('style')
  style.type = 'text/css'
  style.textContent = '${controls.join(', ')} { display: none }'
  page.head.appendChild(style)
})()`
