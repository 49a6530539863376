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

/** HTML that the app created, or the fields of a form to submit. */
type PageRequest = { html?: string; body?: string }

const FAILED = '<body style="font:16px sans-serif;padding:24px"><h3>Webpage not available</h3></body>'

export function WebView(props: WebViewProps) {
  const { ref, source, style, testID, onMessage, onLoadEnd, onError, turn, mayBeHeard, onHeard } = props
  const frame = useRef<HTMLIFrameElement>(null)
  const channel = useRef<MessagePort>(undefined)
  const running = useRef<AbortController>(undefined)
  const reload = useRef<() => void>(undefined)
  const lastPage = useRef<[url: string, request: PageRequest]>(undefined)
  const [shown, setShown] = useState<Shown>()
  const sourceUrl = 'uri' in source ? source.uri : (source.baseUrl ?? 'about:blank')
  const html = 'html' in source ? source.html : undefined

  const load = useEffectEvent(async (url: string, request: PageRequest) => {
    running.current?.abort()
    lastPage.current = [url, request]
    const { signal } = (running.current = new AbortController())
    const show = (page: Shown) => {
      if (signal.aborted) return
      channel.current = undefined
      setShown(page)
    }
    const token = crypto.randomUUID()
    if (request.html === undefined && !isOwnPage(url)) return show({ token, url })

    const { scriptBeforeContent = '', scriptAfterContent } = props
    const firstScript = `${pageSound};\n${scriptBeforeContent}`
    const parts = { url, token, signal, scriptBeforeContent: firstScript, scriptAfterContent }
    try {
      let text = request.html
      if (text === undefined) {
        const form = request.body !== undefined && { method: 'POST', body: new URLSearchParams(request.body) }
        const answer = await fetch(url, { signal, ...form })
        text = await answer.text()
        if (isServerFailure(answer.status) || !text.trim()) onError?.(`The server answered ${answer.status}`)
      }
      show({ text: await framePage(text, parts), token, url })
    } catch (error) {
      if (signal.aborted) return
      onError?.(String(error))
      show({ text: FAILED, token, url })
    }
  })

  const runScript = (script: string) => channel.current?.postMessage(script)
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
    reload.current = () => void (lastPage.current && load(...lastPage.current))
    open()
    return () => running.current?.abort()
  }, [sourceUrl, html])

  const receive = useEffectEvent((signal: PageSignal, page: string) => {
    if ('message' in signal) {
      if (!takeSound(signal.message)) onMessage?.({ data: signal.message, origin: originOf(page) ?? '' })
    } else if ('key' in signal) pageStorage.write(page, signal.key, signal.value)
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
      {shown && (
        <iframe
          key={shown.token}
          ref={frame}
          title="Web page"
          data-testid={testID}
          sandbox="allow-scripts allow-forms allow-popups"
          {...(shown.text === undefined ? { src: shown.url } : { srcDoc: shown.text })}
          allow={props.allowsAutoplay ? 'autoplay' : undefined}
          allowFullScreen={props.allowsFullscreenVideo}
          scrolling={props.scrollEnabled === false ? 'no' : undefined}
          onLoad={onLoadEnd}
          style={{ border: 0, flex: 1, minHeight: 0, width: '100%' }}
        />
      )}
    </View>
  )
}
