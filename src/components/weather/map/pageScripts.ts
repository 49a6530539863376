/** What the radar page posts once the map's frame has a document that can be styled. */
export const FRAME_IS_THERE = '1'

/** What it posts where nothing is to be styled: any frame will do. */
export const MAP_IS_THERE = '2'

/** What it posts when the service's script does not come. */
export const MAP_IS_MISSING = '3'

/** A frame that is missing, or that belongs to another site, gives no document. */
const takeFrameDocument = `
  var frame = document.querySelector('iframe')
  var page = frame && frame.contentDocument`

/** Looks for the map's frame until it is there. */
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

/** Leaves the bare map. */
export const iframeStyleJs = `(function () {${takeFrameDocument}
  if (!page) return
  var style = page.createElement('style')
  style.type = 'text/css'
  style.textContent = '${controls.join(', ')} { display: none }'
  page.head.appendChild(style)
})()`
