/*
 * Draws the buttons, clock, subtitle menu and seek bar over a web video and turns input into calls
 * on the player. State flows one way: the player publishes it, `PlayerControls` passes it down,
 * and input goes back as commands such as `pause` or `seek`. Only two values are kept here: the
 * position of a drag in progress and the moment of the latest use, which helps decide whether the
 * controls show. Hiding works through class names, so the stylesheet also decides what a tap can
 * hit.
 */
import Ionicons from '@expo/vector-icons/Ionicons'
import { useEffect, useState, useSyncExternalStore, type ComponentProps } from 'react'
import type { MediaPlayer, ControlsState } from './MediaPlayer.web'
import { playerStyles } from './playerStyles.web'
import type { FullscreenHandler } from './types'

const HIDE_AFTER_MS = 3000

function asClock(seconds: number) {
  // Minutes wrap at 60 because hours are added separately: 3725 seconds give 2 and 5, shown as
  // 1:02:05.
  const parts = [Math.floor(seconds / 60) % 60, Math.floor(seconds) % 60]
  const [minutes, rest] = parts.map((part) => String(part).padStart(2, '0'))
  // Under an hour, `Number` drops the padding of the minutes, so 65 seconds read 1:05 and not
  // 01:05.
  return seconds < 3600 ? `${Number(minutes)}:${rest}` : `${Math.floor(seconds / 3600)}:${minutes}:${rest}`
}

type IconButtonProps = {
  label: string
  icon: ComponentProps<typeof Ionicons>['name']
  size?: number
  onPress: () => void
}

const IconButton = ({ label, icon, size = 22, onPress }: IconButtonProps) => (
  <button type="button" aria-label={label} onClick={onPress}>
    <Ionicons name={icon} size={size} color="#FFF" />
  </button>
)

/** While the reader drags the bar, only the displayed time changes. The player seeks when the reader releases it. */
function SeekBar({ player, state: { time, duration } }: { player: MediaPlayer; state: ControlsState }) {
  const [dragged, setDragged] = useState<number>()
  // `??` and not `||`, because 0 is a valid position to drag to.
  const shown = dragged ?? time
  // React's `onChange` fires at each step of a drag. The native event only fires when the reader releases the bar.
  const followEnd = (input: HTMLInputElement | null) => {
    // `followEnd` is a new function on each render, so React calls the old one with null and the
    // new one with the element.
    if (!input) return
    // Assigning the property replaces the handler of the previous render, where `addEventListener`
    // would pile them up.
    input.onchange = () => {
      player.seek(Number(input.value))
      // Lets the bar follow the playback time again. Otherwise it would stay where it was
      // released.
      setDragged(undefined)
    }
  }
  // `PlayerControls` renders the bar only for a finite duration above zero, so the division for
  // the filled part is defined: 30 of 120 seconds fill 25%.
  return (
    <input
      ref={followEnd}
      type="range"
      aria-label="Time"
      aria-valuetext={`${asClock(shown)} of ${asClock(duration)}`}
      min={0}
      max={duration}
      step={0.1}
      value={shown}
      style={{ backgroundSize: `${(shown / duration) * 100}% 100%` }}
      onChange={(event) => setDragged(Number(event.target.value))}
    />
  )
}

function SubtitleMenu({
  player,
  state: { subtitles, subtitle },
}: {
  player: MediaPlayer
  state: ControlsState
}) {
  // The icon is only a picture. The stylesheet lays the select over it with zero opacity, so a tap
  // opens the browser's own menu.
  return (
    <label className="subtitles">
      <Ionicons name={subtitle ? 'chatbox-ellipses' : 'chatbox-ellipses-outline'} size={22} color="#FFF" />
      <select
        aria-label="Subtitles"
        value={subtitle ?? ''}
        onChange={(event) => player.chooseSubtitle(event.target.value || undefined)}
      >
        <option value="">Off</option>
        {subtitles.map(({ identifier, label, language }) => (
          <option key={identifier} value={identifier}>
            {label || language}
          </option>
        ))}
      </select>
    </label>
  )
}

type PlayerControlsProps = { player: MediaPlayer; fullscreenHandler?: FullscreenHandler }

/**
 * The controls are hidden while the video plays. They reappear when the reader taps the video, which does nothing else,
 * or moves the keyboard focus to one of them. If the player is too small for buttons, only the seek bar is visible.
 */
export function PlayerControls({ player, fullscreenHandler }: PlayerControlsProps) {
  // Both functions are passed without their object, so they must work when not called as methods.
  // `getState` must return the same object until something changes, or React would render again
  // and again.
  const state = useSyncExternalStore(player.watch, player.getState)
  const { isPlaying, isWaiting, isMuted, duration, adSecondsLeft } = state
  const [usedAt, setUsedAt] = useState<number>()
  // Compared with undefined because an ad with 0 seconds left is still an ad.
  const isAd = adSecondsLeft !== undefined
  // While paused or loading, the controls stay visible however long ago they were used. During an
  // ad, only the middle button hides, so the countdown and the skip button remain.
  const isIdle = isPlaying && !isWaiting && usedAt === undefined

  useEffect(() => {
    if (usedAt === undefined) return
    // The timer calls `setUsedAt` without an argument, which resets it to undefined. Each new use
    // changes `usedAt`, so the cleanup cancels the old timer and the three seconds start over.
    const timer = setTimeout(setUsedAt, HIDE_AFTER_MS)
    return () => clearTimeout(timer)
  }, [usedAt])

  const toggle = () => (isPlaying ? player.pause() : player.play())
  return (
    <div
      className={isIdle && !isAd ? 'controls hidden' : 'controls'}
      onClick={(event) => {
        // Hidden controls ignore the pointer, so a tap on an invisible button lands on this
        // element and counts as a tap on the picture.
        const isPicture = event.target === event.currentTarget
        // During playback, a first tap on the picture shows the controls and a second one within
        // three seconds hides them. A click on a control only extends the time.
        setUsedAt(isPicture && usedAt !== undefined ? undefined : Date.now())
      }}
      onPointerMove={(event) => event.pointerType === 'mouse' && setUsedAt(Date.now())}
      onKeyDown={(event) => {
        // On the seek bar, the space bar plays or pauses the video. Buttons handle the space bar themselves.
        if (event.key !== ' ' || !(event.target instanceof HTMLInputElement)) return
        // Keeps the browser from also scrolling the page.
        event.preventDefault()
        toggle()
      }}
    >
      <style href="player" precedence="default">
        {playerStyles}
      </style>
      <div className={isIdle ? 'middle hidden' : 'middle'}>
        <button type="button" aria-label={isPlaying ? 'Pause' : 'Play'} onClick={toggle}>
          {isWaiting ? (
            <span className="spinner" role="progressbar" aria-label="Loading" />
          ) : (
            <Ionicons name={isPlaying ? 'pause' : 'play'} size={36} color="#FFF" />
          )}
        </button>
      </div>
      <div className="row">
        {isAd && <span className="badge">{`Ad · ${asClock(adSecondsLeft)}`}</span>}
        {!isAd && duration === Infinity && <span className="badge live">Live</span>}
        {!isAd && duration > 0 && duration < Infinity && (
          <span>{`${asClock(state.time)} / ${asClock(duration)}`}</span>
        )}
        <span className="gap" />
        {isAd && (
          <button type="button" className="skip" onClick={player.skipAd}>
            Skip ad
          </button>
        )}
        {!isAd && state.subtitles.length > 0 && <SubtitleMenu player={player} state={state} />}
        <IconButton
          label={isMuted ? 'Sound on' : 'Sound off'}
          icon={isMuted ? 'volume-mute' : 'volume-high'}
          onPress={isMuted ? player.unmute : player.mute}
        />
        {fullscreenHandler && document.fullscreenEnabled && (
          <IconButton
            label={fullscreenHandler.isFullscreenActive ? 'Leave full screen' : 'Full screen'}
            icon={fullscreenHandler.isFullscreenActive ? 'contract' : 'expand'}
            onPress={() =>
              fullscreenHandler.isFullscreenActive
                ? fullscreenHandler.exitFullscreen()
                : fullscreenHandler.enterFullscreen()
            }
          />
        )}
      </div>
      {!isAd && duration > 0 && duration < Infinity && <SeekBar player={player} state={state} />}
    </div>
  )
}
