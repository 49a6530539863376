// What the radar service's script does: it puts the map, in a frame of its own, into the page's `wx-widget`.
;(function () {
  var widget = document.querySelector('wx-widget')
  var frame = document.createElement('iframe')
  var settings = ['latitude', 'longitude', 'zoomlevel'].map(function (name) {
    return Number(widget.getAttribute(name))
  })
  frame.title = 'Radar'
  frame.srcdoc = MAP_PAGE.replace('SETTINGS', settings.join())
  widget.style.cssText = 'display:block;height:100%'
  frame.style.cssText = 'display:block;width:100%;height:100%;border:0'
  widget.replaceChildren(frame)

  // In the browser build the page has no origin, and its frames are strangers to it. This stands in for the
  // frame's document, as far as the app styles it.
  frame.addEventListener('load', function () {
    if (frame.contentDocument) return
    var head = {
      appendChild: function (style) {
        frame.contentWindow.postMessage(style.textContent, '*')
      },
    }
    Object.defineProperty(frame, 'contentDocument', {
      value: { head: head, createElement: document.createElement.bind(document) },
    })
  })
})()
