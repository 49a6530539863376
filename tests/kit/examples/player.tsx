import { useEffect, useState } from 'react'
import { Text, View } from 'react-native'
import { createPlayer, PlayerView, type PlayerEvents, type PlayerSource } from '@/platform/player'
import { hosts } from '@stations/hosts'
import type { Example } from '../Example'

const film = (name: string) => `${hosts.assets}/films/${name}`
const adTag = `${hosts.adServer}/gampad/ads?iu=/kit`

type KitPlayerProps = { source: PlayerSource; height?: number; ad?: boolean; startsItself?: boolean }

/** Shows the plain player of `src/platform/player`, and a list of its events. */
function Player({ source, height = 220, ad, startsItself }: KitPlayerProps) {
  const [player] = useState(() => createPlayer())
  const [told, setTold] = useState<string[]>([])
  const [isFullscreen, setFullscreen] = useState(false)
  const note = (name: keyof PlayerEvents) => () => setTold((before) => [...before, name.slice(2)])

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
          note('onReady')()
          if (ad) player.scheduleAd(adTag)
          if (startsItself) player.play()
        }}
        onPlay={note('onPlay')}
        onPlaying={note('onPlaying')}
        onPaused={note('onPaused')}
        onPlaybackFinished={note('onPlaybackFinished')}
        onSeeked={note('onSeeked')}
        onMuted={note('onMuted')}
        onAdStarted={note('onAdStarted')}
        onAdFinished={note('onAdFinished')}
        onAdSkipped={note('onAdSkipped')}
        onAdError={note('onAdError')}
        onError={note('onError')}
      />
      <Text testID="told" className="text-text">
        {told.join(' ')}
      </Text>
    </View>
  )
}

const stream: PlayerSource = { url: film('harbor-36.m3u8'), type: 'hls' }
const live: PlayerSource = { url: film('live.m3u8'), type: 'hls' }
const file: PlayerSource = { url: film('city.mp4?x=1'), type: 'progressive' }
const narration: PlayerSource = { url: film('narration.mp3'), type: 'progressive' }

export const examples: Example[] = [
  { name: 'kit player', render: () => <Player source={stream} /> },
  { name: 'kit player, ad', render: () => <Player source={file} ad /> },
  { name: 'kit player, starts itself', render: () => <Player source={file} startsItself /> },
  { name: 'kit player, live', render: () => <Player source={live} /> },
  { name: 'kit player, narration', render: () => <Player source={narration} height={15} /> },
]
