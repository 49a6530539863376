/*
 * Draws the controls for a narration whose state and actions are passed in by the caller. The
 * phase decides between a spinner and the play button, and between the times and a failure
 * message. During an ad, a plain line replaces the progress bar, so there is nothing to tap or
 * drag for seeking. Next and Cast are shown but disabled.
 */
import { ActivityIndicator, Text, View } from 'react-native'
import { Covered } from '@/components/kit/Covered'
import { PlayerView } from '@/platform/player'
import { NarrationProgress } from './NarrationProgress'
import { formatTime } from './narrationTexts'
import { PlayerControlButton } from './PlayerControlButton'
import type { ReadAloudStyles, ReadAloudTheme } from './ReadAloudPlayer.styles'
import type { useNarration } from './useNarration'

/**
 * Each value is the URL of an SVG file, passed to `PlayerControlButton` together with a built-in
 * fallback.
 */
export type ControlIcons = { play: string; pause: string; next: string; backwards: string; cast: string }

type PlaybackControlsProps = {
  /**
   * The complete result of one `useNarration` call. `player` and `events` are given to the same
   * `PlayerView`, so don't mix them from different calls.
   */
  narration: ReturnType<typeof useNarration>
  icons: ControlIcons
  closeIcon: string
  /** Shows Cast and Close beside the playback buttons. The largest drawer shows them below. */
  hasSideButtons: boolean
  /**
   * Only reachable from here while `hasSideButtons` is true. Otherwise the parent has to offer its
   * own Close button.
   */
  onClose(): void
  /**
   * `iconColor` marks what works, including the played part of the bar. `disabledIconColor` is for
   * Next, Cast and the rest of the bar.
   */
  theme: ReadAloudTheme['audioPlayer']
  styles: ReadAloudStyles
}

/** Progress bar, time and buttons of the narration. Also contains the player, which is invisible. */
export function PlaybackControls({
  narration: { player, events, phase, time, isPlaying, hasAd, toggle, seek, stepBack },
  icons,
  closeIcon,
  hasSideButtons,
  onClose,
  theme,
  styles,
}: PlaybackControlsProps) {
  // These are texts for display. The progress bar gets the unformatted numbers in `time`, whose
  // keys must match its `elapsed` and `duration` props.
  const { elapsed, duration } = formatTime(time.elapsed, time.duration)
  // `PlayerView` stays outside the conditions, so that a change of phase or an ad doesn't unmount
  // it. The empty `side` view at the start of the button row balances the one at the end, which
  // keeps the playback buttons centred whether or not Cast and Close are shown.
  return (
    <View style={styles.controls}>
      <Covered isCovered style={styles.sound}>
        <PlayerView player={player} {...events} />
      </Covered>
      {hasAd ? (
        <View style={styles.adLine} />
      ) : (
        <NarrationProgress
          {...time}
          color={theme.iconColor}
          trackColor={theme.disabledIconColor}
          onSeek={seek}
        />
      )}
      <View style={styles.times}>
        {phase === 'failed' ? (
          <Text style={[styles.time, styles.failure]}>This story did not load. Try again</Text>
        ) : (
          <>
            <Text style={styles.time}>{elapsed}</Text>
            <Text style={styles.time}>{duration}</Text>
          </>
        )}
      </View>
      <View style={styles.buttons}>
        <View style={styles.side} />
        <View style={styles.playback} testID="player-control-button-parent">
          <PlayerControlButton
            label="Back ten seconds"
            icon={icons.backwards}
            fallbackIcon="play-back"
            color={theme.iconColor}
            onPress={() => void stepBack()}
          />
          {phase === 'loading' ? (
            <ActivityIndicator accessibilityLabel="Loading" color={theme.iconColor} />
          ) : (
            <PlayerControlButton
              label={isPlaying ? 'Pause' : 'Play'}
              icon={isPlaying ? icons.pause : icons.play}
              fallbackIcon={isPlaying ? 'pause' : 'play'}
              color={theme.iconColor}
              onPress={toggle}
            />
          )}
          <PlayerControlButton
            label="Next"
            icon={icons.next}
            fallbackIcon="play-skip-forward"
            color={theme.disabledIconColor}
            isDisabled
          />
        </View>
        <View style={styles.side}>
          {hasSideButtons && (
            <View style={styles.sideButtons}>
              <PlayerControlButton
                label="Cast"
                icon={icons.cast}
                fallbackIcon="tv-outline"
                color={theme.disabledIconColor}
                isDisabled
              />
              <PlayerControlButton
                label="Close"
                icon={closeIcon}
                fallbackIcon="close"
                size={16}
                color={theme.iconColor}
                onPress={onClose}
              />
            </View>
          )}
        </View>
      </View>
    </View>
  )
}
