/*
 * Mounts the platform player with different sources and prints the names of its events in the
 * order they arrive. The component owns the player: it creates it once, loads the source in an
 * effect and destroys it on cleanup. Ads and autoplay wait for the ready event, and full screen is
 * tracked in local state that is handed to the view.
 */
import { useEffect, useState } from 'react'
import { Text, View } from 'react-native'
import { createPlayer, PlayerView, type PlayerEvents, type PlayerSource } from '@/platform/player'
import { hosts } from '@stations/hosts'
import type { Example } from '../Example'

const videoUrl = (name: string) => `${hosts.assets}/films/${name}`
const adTag = `${hosts.adServer}/gampad/ads?iu=/kit`

type KitPlayerProps = { source: PlayerSource; height?: number; ad?: boolean; autoplay?: boolean }

/** Shows the plain player of `src/platform/player`, and a list of its events. */
function Player({ source, height = 220, ad, autoplay }: KitPlayerProps) {
  // The initializer function runs for the first render only; calling createPlayer directly would
  // build another player on each render.
  const [player] = useState(() => createPlayer())
  const [events, setEvents] = useState<string[]>([])
  const [isFullscreen, setFullscreen] = useState(false)
  // Returns a handler, so it can be passed straight to an event prop. The slice drops the leading
  // 'on', which turns 'onPlaybackFinished' into 'PlaybackFinished'. The updater form keeps events
  // that arrive together before a render.
  const recordEvent = (name: keyof PlayerEvents) => () => setEvents((before) => [...before, name.slice(2)])

  useEffect(() => {
    player.load(source)
    return () => player.destroy()
  }, [player, source])

  return (
    <View className="gap-2">
      <PlayerView
        player={player}
        style={{ height }}
        testID="player"
        fullscreenHandler={{
          isFullscreenActive: isFullscreen,
          enterFullscreen: () => setFullscreen(true),
          exitFullscreen: () => setFullscreen(false),
        }}
        onReady={() => {
          // Calls the returned handler at once, so the ready event is listed before anything that
          // the ad or the playback causes.
          recordEvent('onReady')()
          if (ad) player.scheduleAd(adTag)
          if (autoplay) player.play()
        }}
        onPlay={recordEvent('onPlay')}
        onPlaying={recordEvent('onPlaying')}
        onPaused={recordEvent('onPaused')}
        onPlaybackFinished={recordEvent('onPlaybackFinished')}
        onSeeked={recordEvent('onSeeked')}
        onMuted={recordEvent('onMuted')}
        onAdStarted={recordEvent('onAdStarted')}
        onAdFinished={recordEvent('onAdFinished')}
        onAdSkipped={recordEvent('onAdSkipped')}
        onAdError={recordEvent('onAdError')}
        onError={recordEvent('onError')}
      />
      <Text testID="told" className="text-text">
        {events.join(' ')}
      </Text>
    </View>
  )
}

/**
 * The sources are module constants, so their identity survives the render that follows each
 * recorded event. A source object rebuilt on render would make the effect destroy the player and
 * load again.
 */
const stream: PlayerSource = { url: videoUrl('harbor-36.m3u8'), type: 'hls' }
const live: PlayerSource = { url: videoUrl('live.m3u8'), type: 'hls' }
/**
 * The name ends in a query, not in its extension; the type is stated separately.
 */
const file: PlayerSource = { url: videoUrl('city.mp4?x=1'), type: 'progressive' }
const narration: PlayerSource = { url: videoUrl('narration.mp3'), type: 'progressive' }

export const examples: Example[] = [
  { name: 'kit player', render: () => <Player source={stream} /> },
  { name: 'kit player, ad', render: () => <Player source={file} ad /> },
  { name: 'kit player, starts itself', render: () => <Player source={file} autoplay /> },
  { name: 'kit player, live', render: () => <Player source={live} /> },
  { name: 'kit player, narration', render: () => <Player source={narration} height={15} /> },
]
