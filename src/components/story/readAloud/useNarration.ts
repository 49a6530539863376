import { useIsFocused } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react'
import { useIsAppActive } from '@/components/kit/useIsAppActive'
import { useIsScreenVisible } from '@/components/kit/useIsScreenVisible'
import { selectPropertyConfigId } from '@/config'
import { useAppDispatch } from '@/data/hooks'
import { setNarrationPhase, type NarrationPhase } from '@/data/readAloud'
import { SCREENS } from '@/navigation'
import { createPlayer, type PlayerEvents } from '@/platform/player'
import { convertFieldsToStrings, getAnalytics4 } from '@/services/analytics'
import { ReadAloudEvents4 } from './ReadAloudEvents4'
import { useNarrationTurn } from './useNarrationTurn'

const STEP_BACK_SECONDS = 10

export type NarrationSource = {
  url: string
  /** URL of the ad before the narration. Empty for no ad. Changes have no effect once the recording has loaded. */
  adTagUrl: string
  name: string
  id: string
}

/**
 * Plays a story's narration while the read-aloud drawer is open. The store holds whether the narration should play,
 * because buttons outside the drawer can also start and pause it. A paused narration never resumes by itself.
 */
export function useNarration(source: NarrationSource) {
  const dispatch = useAppDispatch()
  const { isPlaying, start, ...turn } = useNarrationTurn()
  const isFocused = useIsFocused()
  const isInForeground = useIsAppActive()
  const mayPlay = useIsScreenVisible()

  const [opened] = useState(source)
  const [player] = useState(createPlayer)
  const [state, setState] = useState<NarrationPhase>('loading')
  // After a failure, a press of the play button reloads the recording.
  const phase = state === 'failed' && isPlaying ? 'loading' : state
  const [hasEnded, setHasEnded] = useState(false)
  const [hasAd, setHasAd] = useState(opened.adTagUrl !== '')
  const [time, setTime] = useState({ elapsed: 0, duration: 0 })
  const status = useRef('')
  const isReported = useRef(false)

  /** Logs once how far the reader has listened. */
  const report = useEffectEvent(() => {
    if (isReported.current) return
    isReported.current = true
    void getAnalytics4().logEvent(
      ReadAloudEvents4.PLAY,
      { station: selectPropertyConfigId(), screen: SCREENS.STORY, screen_type: SCREENS.STORY },
      convertFieldsToStrings({
        content_name: opened.name,
        content_id: opened.id,
        content_url: opened.url,
        content_status: status.current,
        content_type: ReadAloudEvents4.CONTENT_TYPE,
        content_duration: time.duration,
        content_position: time.elapsed,
      }),
    )
  })

  const load = useEffectEvent(() => player.load({ url: opened.url, type: 'progressive' }))
  const release = useEffectEvent(turn.release)
  useEffect(() => {
    load()
    return () => {
      report()
      player.destroy()
      release()
    }
  }, [player])

  useEffect(() => {
    if (!isPlaying) player.pause()
    else if (state === 'ready') player.play()
    else if (state === 'failed') load()
  }, [player, isPlaying, state])

  // Store the phase for the Listen button, which is outside the drawer.
  useEffect(() => {
    if (isFocused) dispatch(setNarrationPhase(phase))
  }, [dispatch, isFocused, phase])

  const stop = useEffectEvent(turn.stop)
  useEffect(() => {
    if (!mayPlay) stop()
  }, [mayPlay])
  useEffect(() => {
    if (!isFocused) release()
    if (!isFocused || !isInForeground || hasEnded) report()
  }, [isFocused, isInForeground, hasEnded])

  const seek = useCallback(
    (seconds: number) => {
      player.seek(seconds)
      // Show the new time at once, because the player reports it later.
      setTime(({ duration }) => ({ duration, elapsed: seconds }))
    },
    [player],
  )
  const endAd = () => setHasAd(false)
  const handleTimeChange = async (elapsed: number) => {
    const duration = time.duration || (await player.getDuration())
    setTime({ elapsed, duration: Number.isFinite(duration) ? duration : 0 })
  }
  const events: PlayerEvents = {
    onReady: () => {
      // After a failure, the reloaded recording continues where it stopped.
      if (time.elapsed > 0) player.seek(time.elapsed)
      else if (source.adTagUrl) player.scheduleAd(source.adTagUrl)
      setState('ready')
      void handleTimeChange(time.elapsed)
      // Don't start the narration if the reader left the screen while it was loading.
      if (mayPlay) start()
    },
    onPaused: turn.stop,
    onError: () => {
      turn.stop()
      setState('failed')
    },
    onTimeChanged: ({ currentTime }) => void handleTimeChange(currentTime),
    onPlaybackFinished: () => {
      turn.stop()
      setHasEnded(true)
    },
    onAdStarted: () => {
      status.current = ReadAloudEvents4.AUDIO_AD
      setHasAd(true)
    },
    onAdFinished: () => {
      status.current = ReadAloudEvents4.AUDIO_IMPRESSION
      endAd()
    },
    onAdSkipped: endAd,
    onAdError: endAd,
  }

  return {
    player,
    events,
    time,
    phase,
    isPlaying,
    /** Whether an ad is playing or about to play. An ad has its own time, so the narration's progress bar is hidden. */
    hasAd,
    toggle: isPlaying ? turn.stop : start,
    seek,
    stepBack: async () => seek(Math.max(0, (await player.getCurrentTime()) - STEP_BACK_SECONDS)),
  }
}
