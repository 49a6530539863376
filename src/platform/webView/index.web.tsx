import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { originOf } from '@/lib/originOf'
import type { PageSignal } from './connectPage'
import { framePage, isOwnPage } from './framedPage'
import { isWebAddress, mayLoad } from './mayLoad'
import type { WebViewProps } from './types'

export type * from './types'

/** What the frame shows: the text of a page that the app could read, or the address of one it cannot. */
type Shown = { text: string; token: string; address: string } | { address: string }

const FAILED = '<body style="font:16px sans-serif;padding:24px"><h3>Webpage not available</h3></body>'

export function WebView(props: WebViewProps) {
  const { ref, source, style, testID, shouldLoad, onMessage, onLoadEnd, onError } = props
  const frame = useRef<HTMLIFrameElement>(null)
  const channel = useRef<MessagePort>(undefined)
  const running = useRef<AbortController>(undefined)
  const [shown, setShown] = useState<Shown>()
  const address = 'uri' in source ? source.uri : (source.baseUrl ?? 'about:blank')
  const html = 'html' in source ? source.html : undefined

  useImperativeHandle(ref, () => ({
    runScript: (script) => channel.current?.postMessage(script),
    stopLoading: () => running.current?.abort(),
  }))

  const load = useEffectEvent(async (url: string, request: { html?: string; body?: string }) => {
    running.current?.abort()
    const { signal } = (running.current = new AbortController())
    const show = (page: Shown) => {
      if (signal.aborted) return
      channel.current = undefined
      setShown(page)
    }
    if (request.html === undefined && !isOwnPage(url)) return show({ address: url })

    const token = crypto.randomUUID()
    const { scriptBeforeContent, scriptAfterContent } = props
    const parts = { address: url, token, scriptBeforeContent, scriptAfterContent }
    try {
      let text = request.html
      if (text === undefined) {
        const form = request.body !== undefined && { method: 'POST', body: new URLSearchParams(request.body) }
        const answer = await fetch(url, { signal, ...form })
        if (!answer.ok) onError?.(`The server answered ${answer.status}`)
        text = await answer.text()
      }
      show({ text: await framePage(text, parts), token, address: url })
    } catch (error) {
      if (signal.aborted) return
      onError?.(String(error))
      show({ text: FAILED, token, address: url })
    }
  })

  const open = useEffectEvent(() => {
    if (html !== undefined) void load(address, { html })
    else if (!isWebAddress(address)) void load('about:blank', { html: '' })
    else if (mayLoad(address, shouldLoad)) void load(address, {})
  })
  useEffect(() => {
    open()
    return () => running.current?.abort()
  }, [address, html])

  const receive = useEffectEvent((signal: PageSignal, page: string) => {
    if ('message' in signal) onMessage?.({ data: signal.message, origin: originOf(page) ?? '' })
    else if (mayLoad(signal.url, shouldLoad)) void load(signal.url, { body: signal.body })
  })
  useLayoutEffect(() => {
    if (!shown || !('token' in shown)) return
    const connect = ({ source: sender, data, ports }: MessageEvent) => {
      if (sender !== frame.current?.contentWindow || data !== shown.token || !ports[0]) return
      channel.current = ports[0]
      ports[0].onmessage = (event: MessageEvent<PageSignal>) => receive(event.data, shown.address)
    }
    window.addEventListener('message', connect)
    return () => window.removeEventListener('message', connect)
  }, [shown])

  return (
    <View style={[{ flex: 1, backgroundColor: '#FFF' }, style]}>
      {shown && (
        <iframe
          key={'token' in shown ? shown.token : shown.address}
          ref={frame}
          data-testid={testID}
          sandbox="allow-scripts allow-forms allow-popups"
          {...('text' in shown ? { srcDoc: shown.text } : { src: shown.address })}
          allow={props.mediaStartsItself ? 'autoplay' : undefined}
          allowFullScreen={props.allowsFullscreenVideo}
          scrolling={props.scrollEnabled === false ? 'no' : undefined}
          onLoad={onLoadEnd}
          style={{ border: 0, flex: 1, width: '100%' }}
        />
      )}
    </View>
  )
}
