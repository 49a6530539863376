/*
 * Shows a YouTube clip in a web view and links its page to a `ShortsPlayer`. Commands travel from
 * the player through `runScript` into the page. Everything the page posts arrives in
 * `handleMessage`, which hands answers to the player and turns the other messages into callbacks.
 * A URL without a video ID renders nothing and is reported through `onError`.
 */
import { useEffect, useEffectEvent, useMemo, useRef } from 'react'
import { getPlayerPageUrl } from '@/components/story/embeds/web/playerUrls'
import { OPACITY_WEBVIEW_FIX } from '@/components/story/embeds/web/SizedWebView'
import { screenOrientation } from '@/platform/orientation'
import { WebView, type WebViewHandle } from '@/platform/webView'
import type { ShortsPlayer } from './ShortsPlayer'
import { shortsTemplate } from './shortsTemplate'
import { getVideoId, getVideoStart } from './videoUrl'

/** User agent of a desktop browser, for which YouTube returns its plain player. */
const USER_AGENT =
  'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_14_6) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/77.0.3865.90 Safari/537.36'

/**
 * An answer to a getter carries `messageId` and `value`; an event of the page carries `type`
 * instead.
 */
type Message = { messageId?: string; type?: string; value?: unknown; error?: string }

function parse(data: string): Message {
  try {
    // The text `null` is valid JSON, so it needs the fallback too: destructuring null would throw
    // in `handleMessage`.
    return (JSON.parse(data) as Message | null) ?? {}
  } catch {
    return {}
  }
}

type ShortsYoutubeEmbedProps = {
  /** Controls the clip once it is ready. */
  player: ShortsPlayer
  videoUrl: string
  onPlayerReady: () => void
  onPlayerStateChange: (state: number) => void
  onError: (message: string) => void
  /** Called when the system has ended the page's process. The page reloads by itself, with a new YouTube player. */
  onRestart: () => void
}

/** YouTube clip without controls. */
export function ShortsYoutubeEmbed(props: ShortsYoutubeEmbedProps) {
  const { player, videoUrl, onPlayerReady, onPlayerStateChange, onError, onRestart } = props
  const page = useRef<WebViewHandle>(null)
  const videoId = getVideoId(videoUrl)
  // Memoized so that a rerender of the parent passes the same source object to the web view until
  // the URL changes.
  const source = useMemo(
    () => ({
      html: shortsTemplate({ videoId, videoStart: getVideoStart(videoUrl) }),
      baseUrl: getPlayerPageUrl(),
    }),
    [videoId, videoUrl],
  )

  // As an Effect Event, the callback can change with each render without disconnecting and
  // reconnecting the player.
  const fail = useEffectEvent(onError)
  useEffect(() => {
    if (!videoId) return fail('Invalid video URL - no video ID found')
    // The script runner looks up `page.current` at each call, so a command sent while no web view
    // is mounted does nothing.
    player.connect((script) => page.current?.runScript(script))
    return () => player.connect()
  }, [player, videoId])

  // The bare texts `true` and `false` switch the orientation lock. They must be handled before
  // `parse`: both are valid JSON without any fields, so they would be dropped there without
  // effect.
  function handleMessage(data: string) {
    const { lockScreenToPortrait, unlockScreenOrientation } = screenOrientation
    // If the device doesn't allow the change, the clip keeps the current orientation.
    if (data === 'true') return void unlockScreenOrientation().catch(() => {})
    if (data === 'false') return void lockScreenToPortrait().catch(() => {})

    const { messageId, type, value, error } = parse(data)
    // An answer that comes after its request timed out also ends here, and `resolve` ignores it
    // because its ID is no longer pending.
    if (messageId) player.resolve(messageId, value)
    else if (type === 'playerReady') onPlayerReady()
    else if (type === 'playerStateChange') onPlayerStateChange(Number(value))
    else if (type === 'playerError') onError(`YouTube Player Error: ${error || 'Unknown error'}`)
  }

  if (!videoId) return null
  return (
    <WebView
      ref={page}
      testID="ShortsYoutubeEmbedWebView"
      source={source}
      style={{ backgroundColor: '#000', opacity: OPACITY_WEBVIEW_FIX }}
      userAgent={USER_AGENT}
      allowsAutoplay
      scrollEnabled={false}
      shouldLoad={() => false}
      openOutside={() => {}}
      onMessage={({ data }) => handleMessage(data)}
      onRestart={onRestart}
      onError={(description) => onError(`WebView Error: ${description || 'Unknown error'}`)}
    />
  )
}
