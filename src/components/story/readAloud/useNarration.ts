import { useIsFocused } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react'
import { useIsAppActive } from '@/components/kit/useIsAppActive'
import { selectPropertyConfigId } from '@/config'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { getIsAudioPlaying, pause, play } from '@/data/readAloud'
import { selectActivePlayerId, setActivePlayerId } from '@/data/video'
import { SCREENS } from '@/navigation'
import { createPlayer, type PlayerEvents } from '@/platform/player'
import { getAnalytics4 } from '@/services/analytics'
import { ReadAloudEvents4 } from './ReadAloudEvents4'

const NARRATION = 'story_readaloud_player'
const STEP_BACK_SECONDS = 10
/** The phone's kit gives up its ad. */
const AD_GIVEN_UP = 1302

export type NarrationSource = {
  url: string
  /** Empty for none. */
  adTagUrl: string
  name: string
  id: string
}

type NarrationSettings = NarrationSource & { isExpandedAlerts: boolean }

/** Makes the narration the one player that may play, and starts it. */
export const startNarration = (dispatch: ReturnType<typeof useAppDispatch>) => {
  dispatch(setActivePlayerId(NARRATION))
  dispatch(play())
}

/**
 * Plays a story's narration while the drawer is open. The store tells whether it plays, so that every button can
 * change it; the player follows. Nothing but the reader starts it again once it was paused.
 */
export function useNarration({ isExpandedAlerts, ...source }: NarrationSettings) {
  const dispatch = useAppDispatch()
  const isPlaying = useAppSelector(getIsAudioPlaying)
  const isActive = useAppSelector(selectActivePlayerId) === NARRATION
  const isFocused = useIsFocused()
  const isInForeground = useIsAppActive()
  const mayPlay = isFocused && isInForeground && !isExpandedAlerts

  const [opened] = useState(source)
  const [player] = useState(createPlayer)
  const [isReady, setIsReady] = useState(false)
  const [hasEnded, setHasEnded] = useState(false)
  const [hasAd, setHasAd] = useState(opened.adTagUrl !== '')
  const [time, setTime] = useState({ elapsed: 0, duration: 0 })
  const status = useRef('')
  const isReported = useRef(false)
  const hasFailed = useRef(false)

  /** Tells once how far the reader listened. */
  const report = useEffectEvent(() => {
    if (isReported.current) return
    isReported.current = true
    void getAnalytics4().logEvent(
      ReadAloudEvents4.PLAY,
      { station: selectPropertyConfigId(), screen: SCREENS.STORY, screen_type: SCREENS.STORY },
      {
        content_name: opened.name,
        content_id: opened.id,
        content_url: opened.url,
        content_status: status.current,
        content_type: ReadAloudEvents4.CONTENT_TYPE,
        content_duration: String(time.duration),
        content_position: String(time.elapsed),
      },
    )
  })

  const load = useEffectEvent(() => player.load({ url: opened.url, type: 'progressive' }))
  useEffect(() => {
    load()
    return () => {
      report()
      player.destroy()
      dispatch(pause())
    }
  }, [dispatch, player])

  const shouldPlay = isActive && isPlaying
  useEffect(() => {
    if (!shouldPlay) player.pause()
    else if (isReady) player.play()
    else if (hasFailed.current) {
      hasFailed.current = false
      load()
    }
  }, [player, shouldPlay, isReady])

  useEffect(() => {
    if (!isActive || !mayPlay) dispatch(pause())
  }, [dispatch, isActive, mayPlay])

  const release = useEffectEvent(() => {
    if (isActive) dispatch(setActivePlayerId(''))
  })
  useEffect(() => {
    if (!isFocused) release()
    if (!isFocused || !isInForeground || hasEnded) report()
  }, [isFocused, isInForeground, hasEnded])
  useEffect(() => () => release(), [])

  const seek = useCallback((seconds: number) => player.seek(seconds), [player])
  const endAd = () => setHasAd(false)
  const noteTime = async (elapsed: number) => {
    const duration = time.duration || (await player.getDuration())
    setTime({ elapsed, duration: Number.isFinite(duration) ? duration : 0 })
  }
  const events: PlayerEvents = {
    onReady: () => {
      // A recording that was lost and loads again goes on where it was.
      if (time.elapsed > 0) player.seek(time.elapsed)
      else if (opened.adTagUrl) player.scheduleAd(opened.adTagUrl)
      setIsReady(true)
      void noteTime(time.elapsed)
      // One that gets ready late waits for the reader.
      if (mayPlay) startNarration(dispatch)
    },
    onPaused: () => dispatch(pause()),
    // The next press on a play button loads it again.
    onError: () => {
      hasFailed.current = true
      setIsReady(false)
      dispatch(pause())
    },
    onTimeChanged: ({ currentTime }) => void noteTime(currentTime),
    onPlaybackFinished: () => {
      dispatch(pause())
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
    onWarning: ({ code }) => {
      if (code === AD_GIVEN_UP) endAd()
    },
  }

  return {
    player,
    events,
    time,
    isPlaying: isPlaying && isActive,
    /** An ad plays or is still to come: its time is not the narration's. */
    hasAd,
    toggle: () => (isPlaying && isActive ? dispatch(pause()) : startNarration(dispatch)),
    seek,
    stepBack: async () => player.seek(Math.max(0, (await player.getCurrentTime()) - STEP_BACK_SECONDS)),
  }
}
