/*
 * Puts the player's own stage element into the page beneath the controls and keeps the browser's
 * full screen in step with `isFullscreenActive`. The player outlives the view, which only borrows
 * its stage and hands it event handlers.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react'
import { View } from 'react-native'
import type { MediaPlayer } from './MediaPlayer.web'
import { PlayerControls } from './PlayerControls.web'
import type { PlayerViewProps } from './types'

export function PlayerView({ player, style, testID, fullscreenHandler, ...events }: PlayerViewProps) {
  const media = player as MediaPlayer
  const screen = useRef<HTMLDivElement>(null)
  const isFullscreen = fullscreenHandler?.isFullscreenActive ?? false

  // Runs after every render, so the player calls the latest handlers.
  useLayoutEffect(() => media.listen(events))
  useLayoutEffect(() => {
    // Placed first, so that the controls are painted above it.
    screen.current!.prepend(media.stage)
    return () => {
      media.listen({})
      media.stage.remove()
    }
  }, [media])

  // Reads the current handler without being a dependency. Otherwise each new handler would leave
  // full screen and request it again.
  const leaveFullscreen = useEffectEvent(() => fullscreenHandler?.exitFullscreen())
  useEffect(() => {
    if (!isFullscreen) return
    const element = screen.current!
    const fills = () => document.fullscreenElement === element
    // The reader can also leave full screen through the browser, for example with the Escape key.
    const handleChange = () => {
      if (!fills()) leaveFullscreen()
    }
    // The request may be granted only after the cleanup has run; full screen is then closed at
    // once.
    let isOver = false
    const close = () => {
      if (fills()) void document.exitFullscreen()
    }
    element.requestFullscreen().then(
      () => (isOver ? close() : document.addEventListener('fullscreenchange', handleChange)),
      () => isOver || leaveFullscreen(),
    )
    return () => {
      isOver = true
      document.removeEventListener('fullscreenchange', handleChange)
      close()
    }
  }, [isFullscreen])

  return (
    <View style={style} testID={testID}>
      <div ref={screen} className="player">
        <PlayerControls player={media} fullscreenHandler={fullscreenHandler} />
      </div>
    </View>
  )
}
