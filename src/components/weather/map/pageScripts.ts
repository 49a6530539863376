/** The radar page posts this message when the map's frame has a document that can be styled. */
export const FRAME_IS_THERE = '1'

/**
 * The radar page posts this message when there is a frame. Used when the map keeps its controls, so that the frame
 * needs no styling.
 */
export const MAP_IS_THERE = '2'

/** The radar page posts this message when the service's script fails to load. */
export const MAP_IS_MISSING = '3'

/** Sets `page` to the frame's document. It has no value if the frame is missing or belongs to another site. */
const takeFrameDocument = `
  var frame = document.querySelector('iframe')
  var page = frame && frame.contentDocument`

/** Script that waits until the map's frame, or its document (`page`), exists, and then posts the message. */
const signalOnce = (found: 'frame' | 'page', message: string) => `(function check() {
  clearTimeout(window.iframeCheckTimeout)${takeFrameDocument}
  if (${found}) window.ReactNativeWebView.postMessage('${message}')
  else window.iframeCheckTimeout = setTimeout(check, 500)
})()`
export const iframeStateSignaler = signalOnce('page', FRAME_IS_THERE)
export const mapSignaler = signalOnce('frame', MAP_IS_THERE)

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
export const iframeStyleJs = `(function () {${takeFrameDocument}
  if (!page) return
  var style = page.createElement('style')
  style.type = 'text/css'
  style.textContent = '${controls.join(', ')} { display: none }'
  page.head.appendChild(style)
})()`
