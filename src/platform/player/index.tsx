import { AdSourceType, Player, PlayerView as KitView, SourceType } from 'bitmovin-player-react-native'
import { useMemo } from 'react'
import { Modal, NativeModules, StyleSheet, View } from 'react-native'
import { keepAwake } from '../keepAwake'
import type {
  CreatePlayer,
  FullscreenHandler,
  KitPlayer,
  PlayerSource,
  PlayerViewProps,
  SubtitleTrack,
} from './types'

export type * from './types'

type LiveAds = { requestStream(assetKey: string, params: Record<string, string>): Promise<string> }

const liveAds = () => NativeModules.LiveAds as LiveAds | undefined

/** The address of the stream with ads in it; the plain one when there is none. */
async function addressOf({ url, liveAds: ads }: PlayerSource): Promise<string> {
  try {
    return (ads && (await liveAds()?.requestStream(ads.assetKey, ads.params))) || url
  } catch {
    return url
  }
}

class NativePlayer implements KitPlayer {
  readonly native: Player
  private source?: PlayerSource

  constructor(id: string | undefined, supplementalPlayerUiCss: string | undefined) {
    this.native = new Player({ nativeId: id, styleConfig: { supplementalPlayerUiCss } })
    this.native.initialize()
  }

  get id() {
    return this.native.nativeId
  }

  load(source: PlayerSource) {
    this.source = source
    const type = source.type === 'hls' ? SourceType.HLS : SourceType.PROGRESSIVE
    if (!source.liveAds) return this.native.load({ url: source.url, type })
    void addressOf(source).then((url) => {
      if (this.source === source) this.native.load({ url, type })
    })
  }

  unload() {
    this.source = undefined
    this.native.unload()
  }

  play = () => this.native.play()
  pause = () => this.native.pause()
  seek = (seconds: number) => this.native.seek(seconds)
  mute = () => this.native.mute()
  unmute = () => this.native.unmute()
  scheduleAd = (tag: string) => this.native.scheduleAd({ sources: [{ tag, type: AdSourceType.IMA }] })
  isLive = () => this.native.isLive()
  getDuration = () => this.native.getDuration()
  getCurrentTime = () => this.native.getCurrentTime()
  getSubtitles = (): Promise<SubtitleTrack[]> => this.native.getAvailableSubtitles()
  setSubtitle = (identifier?: string) => void this.native.setSubtitleTrack(identifier)

  destroy() {
    this.source = undefined
    void keepAwake.stop(this.id)
    this.native.destroy()
  }
}

export const createPlayer: CreatePlayer = ({ id, styleSheet } = {}) => new NativePlayer(id, styleSheet)

/** The kit reads the new state right after each call. */
const asKitHandler = (handler: FullscreenHandler) => ({
  isFullscreenActive: handler.isFullscreenActive,
  enterFullscreen() {
    this.isFullscreenActive = true
    handler.enterFullscreen()
  },
  exitFullscreen() {
    this.isFullscreenActive = false
    handler.exitFullscreen()
  },
})

export function PlayerView({ player, style, testID, fullscreenHandler, ...events }: PlayerViewProps) {
  const { native, id } = player as NativePlayer
  const kitHandler = useMemo(() => fullscreenHandler && asKitHandler(fullscreenHandler), [fullscreenHandler])
  const view = (
    <KitView
      player={native}
      style={styles.fill}
      fullscreenHandler={kitHandler}
      onReady={events.onReady}
      onPlay={(event) => {
        void keepAwake.start(id)
        events.onPlay?.(event)
      }}
      onPlaying={events.onPlaying}
      onPaused={(event) => {
        void keepAwake.stop(id)
        events.onPaused?.(event)
      }}
      onPlaybackFinished={() => {
        void keepAwake.stop(id)
        events.onPlaybackFinished?.()
      }}
      onTimeChanged={events.onTimeChanged}
      onSeeked={events.onSeeked}
      onMuted={events.onMuted}
      onSubtitleChanged={({ oldSubtitleTrack, newSubtitleTrack }) =>
        events.onSubtitleChanged?.({ oldTrack: oldSubtitleTrack, newTrack: newSubtitleTrack })
      }
      onAdStarted={events.onAdStarted}
      onAdFinished={events.onAdFinished}
      onAdSkipped={events.onAdSkipped}
      onAdError={events.onAdError}
      onPlayerError={events.onError}
      onSourceError={events.onError}
      onPlayerWarning={events.onWarning}
    />
  )
  if (!fullscreenHandler?.isFullscreenActive)
    return (
      <View style={style} testID={testID}>
        {view}
      </View>
    )
  return (
    <Modal
      statusBarTranslucent
      navigationBarTranslucent
      supportedOrientations={['landscape', 'portrait']}
      onRequestClose={() => fullscreenHandler.exitFullscreen()}
    >
      <View style={[styles.fill, styles.black]} testID={testID}>
        {view}
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 }, black: { backgroundColor: '#000' } })
