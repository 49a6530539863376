/*
 * Stacks its layers inside a single pressable, back to front: the poster, a tint, and then a
 * spinner, icon or message. The caller's `kind` picks what is drawn over the poster, and the
 * component keeps no state of its own, so the caller must change `kind` after a tap.
 */
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native'
import { BrakmontImage } from '@/components/kit/BrakmontImage'
import { CacheableSvgImage } from '@/components/kit/fileCache'
import { selectBitmovinConfig, selectWatchIcons } from '@/config'
import { useAppSelector } from '@/data/hooks'
import { PLAY_ICON, REPLAY_ICON, styles } from './VideoPlayer.styles'

/**
 * Shown as text and also used as the button's accessibility label, so both stay the same.
 */
const FAILURE = 'This video did not load. Try again'

/**
 * The keys also define the values of `kind`. A new key gets a label here, but shows only the
 * poster until the markup below handles it.
 */
const LABELS = {
  covered: 'Play video',
  starting: 'Play video',
  failed: FAILURE,
  ended: 'Play video again',
}

type VideoOverlayProps = {
  kind: keyof typeof LABELS
  /**
   * An empty string counts as no poster.
   */
  thumbUrl?: string
  onPress?: () => void
}

/** Covers a player with the video's poster. A tap starts the video, retries it after a failure, or replays it. */
export function VideoOverlay({ kind, thumbUrl, onPress }: VideoOverlayProps) {
  const { PlayButtonIcon } = useAppSelector(selectWatchIcons)
  const { replayIcon } = useAppSelector(selectBitmovinConfig)
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={LABELS[kind]}
      style={styles.overlayBlock}
      onPress={onPress}
    >
      {/* Without a poster, `BrakmontImage` would show the station's icon behind the error message. */}
      {(thumbUrl || kind !== 'failed') && (
        <BrakmontImage uri={thumbUrl} style={StyleSheet.absoluteFill} contentFit="contain" />
      )}
      {kind === 'starting' && <ActivityIndicator size="large" color="#FFF" />}
      {kind === 'covered' && (
        <View testID="play-icon" style={styles.playIcon}>
          <CacheableSvgImage url={PlayButtonIcon} style={PLAY_ICON} />
        </View>
      )}
      {(kind === 'failed' || kind === 'ended') && <View style={styles.tint} />}
      {kind === 'failed' && <Text style={styles.failure}>{FAILURE}</Text>}
      {kind === 'ended' && (
        <View testID="replay-icon">
          <CacheableSvgImage url={replayIcon} style={REPLAY_ICON} />
        </View>
      )}
    </Pressable>
  )
}
