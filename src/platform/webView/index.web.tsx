import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { originOf } from '@/lib/originOf'
import type { PageSignal } from './connectPage'
import { framePage, isOwnPage } from './framedPage'
import { isServerFailure } from './isServerFailure'
import { isWebUrl, mayLoad } from './mayLoad'
import { pageSound } from './pageSound'
import { pageStorage } from './pageStorage'
import type { WebViewProps } from './types'
import { usePageSound } from './usePageSound'

export type * from './types'

/**
 * Content of the iframe: the page's HTML, or only its URL if the app can't read the page. Each load has its own
 * `token`, so that messages of an earlier page are ignored.
 */
type Shown = { url: string; text?: string; token: string }

/** HTML that the app created, or the fields of a form to submit. A reload keeps the scroll position. */
type PageRequest = { html?: string; body?: string; isReload?: boolean }

const frameStyle = { border: 0, flex: 1, minHeight: 0, width: '100%' }
const coverStyle = { position: 'absolute', inset: 0, height: '100%', zIndex: 1 } as const

const FAILED = '<body style="font:16px sans-serif;padding:24px"><h3>Webpage not available</h3></body>'

/** Script that scrolls a new page. A new frame can have no size yet when its page has loaded, so the script waits. */
const scrollOnceSized = (top: number) => `new ResizeObserver(function (_, observer) {
  observer.disconnect()
  scrollTo(0, ${top})
}).observe(document.body)`

export function WebView(props: WebViewProps) {
  const { ref, source, style, testID, onMessage, onError, turn, mayBeHeard, onHeard } = props
  const frame = useRef<HTMLIFrameElement>(null)
  /** Receives the page's messages. Undefined until the page has connected. */
  const channel = useRef<MessagePort>(undefined)
  const running = useRef<AbortController>(undefined)
  const reload = useRef<() => void>(undefined)
  const lastPage = useRef<[url: string, request: PageRequest]>(undefined)
  const scrollTop = useRef(0)
  const [shown, setShown] = useState<Shown>()
  /** Covers the shown page while that page reloads. */
  const [old, setOld] = useState<Shown>()
  const sourceUrl = 'uri' in source ? source.uri : (source.baseUrl ?? 'about:blank')
  const html = 'html' in source ? source.html : undefined

  const load = useEffectEvent(async (url: string, request: PageRequest) => {
    running.current?.abort()
    lastPage.current = [url, request]
    const { signal } = (running.current = new AbortController())
    const show = (page: Shown) => {
      if (signal.aborted) return
      channel.current = undefined
      if (!request.isReload) scrollTop.current = 0
      setOld(request.isReload ? shown : undefined)
      setShown(page)
    }
    const token = crypto.randomUUID()
    if (request.html === undefined && !isOwnPage(url)) return show({ token, url })

    const { scriptBeforeContent = '', scriptAfterContent = '' } = props
    const restoreScroll = () => (request.isReload ? scrollOnceSized(scrollTop.current) : '')
    try {
      let text = request.html
      if (text === undefined) {
        const form = request.body !== undefined && { method: 'POST', body: new URLSearchParams(request.body) }
        const answer = await fetch(url, { signal, ...form })
        text = await answer.text()
        if (isServerFailure(answer.status) || !text.trim()) onError?.(`The server answered ${answer.status}`)
      }
      const framed = await framePage(text, {
        url,
        token,
        signal,
        scriptBeforeContent: `${pageSound};\n${scriptBeforeContent}`,
        scriptAfterContent: `${restoreScroll()}\n${scriptAfterContent}`,
      })
      show({ text: framed, token, url })
    } catch (error) {
      if (signal.aborted) return
      onError?.(String(error))
      show({ text: FAILED, token, url })
    }
  })

  const runScript = (script: string) => {
    // Scripts don't go through the channel, because Safari wouldn't let them play media after a click in the app.
    if (channel.current) frame.current?.contentWindow?.postMessage(script, '*')
  }
  const takeSound = usePageSound({ turn, mayBeHeard, onHeard, runScript })
  // If the reader taps a frame inside the page, such as an embedded video, the app's window loses the focus. The page
  // itself gets no event for this, so notify it.
  useEffect(() => {
    const tellPage = () => {
      if (document.activeElement === frame.current) runScript('noteTouchedFrame()')
    }
    window.addEventListener('blur', tellPage)
    return () => window.removeEventListener('blur', tellPage)
  }, [])
  useImperativeHandle(ref, () => ({
    runScript,
    stopLoading: () => running.current?.abort(),
    reload: () => reload.current?.(),
  }))

  const open = useEffectEvent(() => {
    if (html !== undefined) void load(sourceUrl, { html })
    else if (!isWebUrl(sourceUrl)) void load('about:blank', { html: '' })
    else if (mayLoad(sourceUrl, props)) void load(sourceUrl, {})
  })
  useEffect(() => {
    reload.current = () => {
      const [url, request] = lastPage.current ?? []
      if (url) void load(url, { ...request, isReload: true })
    }
    open()
    return () => running.current?.abort()
  }, [sourceUrl, html])

  const receive = useEffectEvent((signal: PageSignal, page: string) => {
    if ('message' in signal) {
      if (!takeSound(signal.message)) onMessage?.({ data: signal.message, origin: originOf(page) ?? '' })
    } else if ('scrollTop' in signal) scrollTop.current = signal.scrollTop
    else if ('key' in signal) pageStorage.write(page, signal.key, signal.value)
    else if (signal.isNewWindow && props.onOpenWindow && isWebUrl(signal.url)) props.onOpenWindow(signal.url)
    else if (mayLoad(signal.url, props)) void load(signal.url, { body: signal.body })
  })
  useLayoutEffect(() => {
    if (!shown) return
    const connect = ({ source: sender, data, ports }: MessageEvent) => {
      if (sender !== frame.current?.contentWindow || data !== shown.token || !ports[0]) return
      channel.current = ports[0]
      ports[0].onmessage = (event: MessageEvent<PageSignal>) => receive(event.data, shown.url)
    }
    window.addEventListener('message', connect)
    return () => {
      window.removeEventListener('message', connect)
      // Otherwise, messages that are already on their way would arrive after the web view has been removed.
      channel.current?.close()
    }
  }, [shown])

  return (
    <View style={[{ flex: 1, backgroundColor: '#FFF' }, style]}>
      {[old, shown].map(
        (page) =>
          page && (
            <iframe
              key={page.token}
              ref={page === shown ? frame : undefined}
              title="Web page"
              data-testid={page === shown ? testID : undefined}
              sandbox="allow-scripts allow-forms allow-popups"
              {...(page.text === undefined ? { src: page.url } : { srcDoc: page.text })}
              allow={props.allowsAutoplay ? 'autoplay' : undefined}
              allowFullScreen={props.allowsFullscreenVideo}
              scrolling={props.scrollEnabled === false ? 'no' : undefined}
              onLoad={() => {
                setOld(undefined)
                props.onNavigation?.(page.url)
                props.onLoadEnd?.()
              }}
              style={page === shown ? frameStyle : { ...frameStyle, ...coverStyle }}
            />
          ),
      )}
    </View>
  )
}
