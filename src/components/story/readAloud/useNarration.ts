import { useIsFocused } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react'
import { useIsAppActive } from '@/components/kit/useIsAppActive'
import { useIsInFront } from '@/components/kit/useIsInFront'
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
  /** Empty for none. The one that is known when the recording is there counts. */
  adTagUrl: string
  name: string
  id: string
}

/**
 * Plays a story's narration while the drawer is open. The store tells whether it plays, so that every button can
 * change it; the player follows. Nothing but the reader starts it again once it was paused.
 */
export function useNarration(source: NarrationSource) {
  const dispatch = useAppDispatch()
  const { isPlaying, start, ...turn } = useNarrationTurn()
  const isFocused = useIsFocused()
  const isInForeground = useIsAppActive()
  const mayPlay = useIsInFront()

  const [opened] = useState(source)
  const [player] = useState(createPlayer)
  const [state, setState] = useState<NarrationPhase>('loading')
  // What has failed loads again as soon as the reader wants to hear it.
  const phase = state === 'failed' && isPlaying ? 'loading' : state
  const [hasEnded, setHasEnded] = useState(false)
  const [hasAd, setHasAd] = useState(opened.adTagUrl !== '')
  const [time, setTime] = useState({ elapsed: 0, duration: 0 })
  const status = useRef('')
  const isReported = useRef(false)

  /** Tells once how far the reader listened. */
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

  // For the button above the story.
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
      // The player tells of it later.
      setTime(({ duration }) => ({ duration, elapsed: seconds }))
    },
    [player],
  )
  const endAd = () => setHasAd(false)
  const noteTime = async (elapsed: number) => {
    const duration = time.duration || (await player.getDuration())
    setTime({ elapsed, duration: Number.isFinite(duration) ? duration : 0 })
  }
  const events: PlayerEvents = {
    onReady: () => {
      // A recording that was lost and loads again goes on where it was.
      if (time.elapsed > 0) player.seek(time.elapsed)
      else if (source.adTagUrl) player.scheduleAd(source.adTagUrl)
      setState('ready')
      void noteTime(time.elapsed)
      // One that gets ready late waits for the reader.
      if (mayPlay) start()
    },
    onPaused: turn.stop,
    onError: () => {
      turn.stop()
      setState('failed')
    },
    onTimeChanged: ({ currentTime }) => void noteTime(currentTime),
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
    /** An ad plays or is still to come: its time is not the narration's. */
    hasAd,
    toggle: isPlaying ? turn.stop : start,
    seek,
    stepBack: async () => seek(Math.max(0, (await player.getCurrentTime()) - STEP_BACK_SECONDS)),
  }
}
