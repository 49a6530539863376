// Simplified version of the radar service's script: adds the map to the page's `wx-widget` element, in an iframe.
;(function () {
  var widget = document.querySelector('wx-widget')
  // The ids of all stations have these endings.
  if (!widget.getAttribute('memberid').endsWith('-member')) throw new Error('Unknown memberid')
  if (!widget.getAttribute('mapid').endsWith('-map')) throw new Error('Unknown mapid')

  var frame = document.createElement('iframe')
  var settings = ['latitude', 'longitude', 'zoomlevel'].map(function (name) {
    return Number(widget.getAttribute(name))
  })
  frame.title = 'Radar'
  frame.srcdoc = MAP_PAGE.replace('SETTINGS', settings.join())
  widget.style.cssText = 'display:block;height:100%'
  frame.style.cssText = 'display:block;width:100%;height:100%;border:0'
  widget.replaceChildren(frame)

  // The app adds its styles through `frame.contentDocument`. In the browser build, this property is null. Replace it
  // with an object that sends the styles to the iframe.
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
