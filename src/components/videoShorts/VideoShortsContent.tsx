/*
 * Builds one page of the clip pager from a YouTube embed, a tap area, clip details and a progress
 * bar. One `ShortsPlayer` carries the commands of `useClipPlayback` and the progress bar to the
 * embed, whose ready and state events flow back into the hook. The loading status decides whether
 * a spinner, the tap area or a retry overlay is shown. Meanwhile a `ClipViewing` gathers figures
 * from several of these parts, and they are reported when the clip leaves the view.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native'
import { Gradient } from '@/components/kit/Gradient'
import { useEmbedLoading } from '@/components/kit/useEmbedLoading'
import { VideoOverlay } from '@/components/video'
import type { VideoShort } from '@/data/socialApi'
import { ClipViewing } from './ClipViewing'
import { MuteButton } from './MuteButton'
import { ShortsPlayer } from './ShortsPlayer'
import { ShortsYoutubeEmbed } from './ShortsYoutubeEmbed'
import { useClipPlayback } from './useClipPlayback'
import { VideoShortsInfo } from './VideoShortsInfo'
import { YouTubeProgressBar } from './YouTubeProgressBar'

type VideoShortsContentProps = {
  clip: VideoShort
  index: number
  /** Whether the reader has paused the clip. */
  isPaused: boolean
  setPaused: (isPaused: boolean) => void
  /** Whether the clip fills the visible screen. */
  isInView: boolean
  /** Whether the clip has to pause, because something covers it or the reader is dragging the pages. */
  isHeld: boolean
}

/** Plays a clip in a loop while it is visible. */
export function VideoShortsContent(props: VideoShortsContentProps) {
  const { clip, index, isPaused, setPaused, isInView, isHeld } = props
  // Both objects are created once per mounted page. They outlive the embed, which is remounted for
  // each new `attempt`, so the same player connects to the new page and the statistics go on.
  const [player] = useState(() => new ShortsPlayer())
  const [viewing] = useState(() => new ClipViewing())
  const { attempt, status, retry, handleLoad, handleFailure, handleRestart } = useEmbedLoading()
  const isPlayerReady = status === 'there'
  const playback = useClipPlayback({
    player,
    viewing,
    isPaused,
    setPaused,
    isInView,
    isHeld,
    isPlayerReady,
  })

  // Reads the status at the moment the clip comes into view. If `status` were a dependency of the
  // effect below, each change of it would end the viewing and send a report too early.
  const retryIfFailed = useEffectEvent(() => {
    if (status === 'missing') retry()
  })
  // The index starts at 0, but the reported position starts at 1, so the first clip is reported as
  // 1.
  const report = useEffectEvent(() => viewing.report(index + 1))
  useEffect(() => {
    if (!isInView) return
    retryIfFailed()
    // Runs when the clip leaves the view and also when a visible page unmounts, so each visit
    // gives one report. `report` then resets the counters and the position for the next visit, but
    // keeps the duration and the description.
    return () => report()
  }, [isInView])

  // May run again for the same clip, after a retry or a reload of the page. Describing the clip
  // twice is harmless, because it just sets the same name and URL.
  function handleReady() {
    viewing.describe(clip.title, clip.url)
    playback.handleReady()
    handleLoad()
  }

  // Later siblings lie on top of earlier ones. The embed ignores touches, so taps reach the
  // `Pressable` above it instead of YouTube's page. The gradient lets touches through as well, and
  // the two rows take them only on their children. The progress bar is mounted only while the
  // player is ready and the clip is in view, so duration, time and seeks are recorded only then.
  return (
    <View style={styles.page}>
      <View pointerEvents="none" style={StyleSheet.absoluteFill}>
        <ShortsYoutubeEmbed
          key={attempt}
          player={player}
          videoUrl={clip.url}
          onPlayerReady={handleReady}
          onPlayerStateChange={playback.handleStateChange}
          onError={handleFailure}
          onRestart={handleRestart}
        />
        {status === 'loading' && (
          <ActivityIndicator size="large" color="#FFF" style={StyleSheet.absoluteFill} />
        )}
      </View>
      {status === 'missing' ? (
        <VideoOverlay kind="failed" onPress={retry} />
      ) : (
        <Pressable
          testID="video-shorts-content-overlay-tap"
          accessibilityRole="button"
          accessibilityLabel={playback.isPlaying ? 'Pause' : 'Play'}
          style={StyleSheet.absoluteFill}
          onPress={playback.toggle}
        />
      )}
      <Gradient
        pointerEvents="none"
        colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.85)']}
        style={styles.gradient}
      />
      <View pointerEvents="box-none" style={[styles.row, styles.metadata]}>
        <VideoShortsInfo clip={clip} />
        <MuteButton onMute={() => viewing.count('content_mutes')} />
      </View>
      <View pointerEvents="box-none" style={[styles.row, styles.progress]}>
        {isPlayerReady && isInView && (
          <YouTubeProgressBar
            player={player}
            onDurationKnown={(seconds) => viewing.setDuration(seconds)}
            onTimeChanged={playback.trackTime}
            onSeek={() => viewing.count('content_seeks')}
          />
        )}
      </View>
    </View>
  )
}

/**
 * The rows share their side margins but not their height: the details sit 80 above the bottom
 * edge, 30 higher than the progress bar.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#000' },
  gradient: { position: 'absolute', bottom: 0, width: '100%', height: '46.2%' },
  row: { position: 'absolute', left: 16, right: 16, flexDirection: 'row', alignItems: 'flex-end', gap: 16 },
  metadata: { bottom: 80 },
  progress: { bottom: 50 },
})
