/** Messages from a framed page to the app: a posted message, a URL to load, a value to store, or a scroll position. */
export type PageSignal =
  | { message: string }
  | { url: string; body?: string; isNewWindow?: boolean }
  | { key: string; value: string | null }
  | { scrollTop: number }

/**
 * Script that connects a framed page to the app. It runs before the page's own scripts and opens a message channel to
 * the app, for the page's messages and for the URLs that the page navigates to. It also runs the scripts that the app
 * posts to the page's window.
 */
export const connectPage = (
  url: string,
  token: string,
  appOrigin: string,
  stored: [key: string, value: string][],
) => `(function () {
  var channel = new MessageChannel()
  var app = channel.port1
  var appWindow = parent
  var address = new URL(${JSON.stringify(url)})
  appWindow.postMessage(${JSON.stringify(token)}, ${JSON.stringify(appOrigin)}, [channel.port2])
  addEventListener('message', function (event) {
    if (event.source !== appWindow) return
    event.stopImmediatePropagation()
    ;(0, eval)(event.data)
  }, true)
  window.ReactNativeWebView = { postMessage: function (data) { app.postMessage({ message: String(data) }) } }
  addEventListener('scroll', function () { app.postMessage({ scrollTop: scrollY }) })

  // A frame without an origin has no storage, so the app stores the page's data.
  var stored = new Map(${JSON.stringify(stored)})
  function keep(key, value) { app.postMessage({ key: String(key), value: value }) }
  Object.defineProperty(window, 'localStorage', { value: {
    getItem: function (key) { return stored.get(String(key)) ?? null },
    setItem: function (key, value) { stored.set(String(key), String(value)); keep(key, String(value)) },
    removeItem: function (key) { stored.delete(String(key)); keep(key, null) },
  } })

  function go(url, body, isNewWindow) {
    var next = new URL(url, document.baseURI)
    if (body === undefined && next.hash && next.href.split('#')[0] === address.href.split('#')[0]) {
      address.hash = next.hash
      var target = document.getElementById(decodeURIComponent(next.hash.slice(1)))
      if (target) target.scrollIntoView()
    } else app.postMessage({ url: next.href, body: body, isNewWindow: isNewWindow })
  }
  var stand = {
    assign: function (url) { go(url) },
    replace: function (url) { go(url) },
    reload: function () { app.postMessage({ url: address.href }) },
    toString: function () { return address.href },
  }
  ;['href', 'origin', 'protocol', 'host', 'hostname', 'port', 'pathname', 'search', 'hash'].forEach(function (part) {
    Object.defineProperty(stand, part, {
      get: function () { return address[part] },
      set: function (value) {
        var next = new URL(part === 'href' ? new URL(value, document.baseURI) : address)
        next[part] = part === 'href' ? next.href : value
        go(next.href)
      },
    })
  })
  Object.defineProperty(window, 'pageLocation', { get: function () { return stand }, set: function (url) { go(url) } })
  window.open = function (url) { if (url) go(url, undefined, true); return null }

  function send(form, submitter) {
    var fields = new URLSearchParams(new FormData(form, submitter))
    var url = new URL(form.getAttribute('action') || address.href, document.baseURI)
    if (form.method === 'post') return go(url.href, fields.toString())
    url.search = fields.toString()
    go(url.href)
  }
  HTMLFormElement.prototype.submit = function () { send(this) }
  addEventListener('submit', function (event) {
    if (event.defaultPrevented) return
    event.preventDefault()
    send(event.target, event.submitter)
  })
  addEventListener('click', function (event) {
    var link = event.target.closest && event.target.closest('a[href]')
    if (!link || event.defaultPrevented || /^javascript:/i.test(link.href)) return
    event.preventDefault()
    go(link.href, undefined, link.target === '_blank')
  })

  // In a frame without an origin, messages that the page sends to itself have the origin "null".
  addEventListener('message', function (event) {
    if (event.source !== window || event.origin !== 'null') return
    event.stopImmediatePropagation()
    dispatchEvent(new MessageEvent('message', { data: event.data, origin: address.origin, source: window }))
  }, true)
})()`
