/*
 * Connects the Listen button to the drawer, the narration and the introductory tip. The
 * narration's state comes from `useNarrationTurn` and the store, while the caller decides whether
 * the drawer is open. The button measures its own centre so that the tip can point at it, and both
 * share the same press handler.
 */
import { useState } from 'react'
import { CacheableSvgImage } from '@/components/kit/fileCache'
import { useShowOnce } from '@/components/kit/prompts'
import { useAppSelector } from '@/data/hooks'
import { selectNarrationPhase } from '@/data/readAloud'
import { fetchIntroTipShownInLocalStorage, saveIntroTipShownInLocalStorage } from '@/data/story'
import { selectStoryScreenThemeConfig } from '@/data/theme'
import { StoryControl } from '../controls'
import { ListenTip } from './ListenTip'
import { useNarrationTurn } from './useNarrationTurn'
import { WaveAnimation } from './WaveAnimation'

/**
 * Read only while the drawer is open and the narration isn't running, which is why `ready` means
 * paused here.
 */
const CAPTIONS = { loading: 'Loading', ready: 'Paused', failed: 'Try again' }

type ListenButtonProps = { listenIcon: string; isDrawerOpen: boolean; onOpen(): void }

/**
 * Opens the read-aloud drawer, where the narration starts by itself. While the drawer is open, the button pauses and
 * resumes the narration.
 */
export function ListenButton({ listenIcon, isDrawerOpen, onOpen }: ListenButtonProps) {
  const { isPlaying, start, stop } = useNarrationTurn()
  const phase = useAppSelector(selectNarrationPhase)
  // `isPlaying` alone isn't enough. If it is true while the phase is `loading`, the caption has to
  // say "Loading" and the wave must not be active.
  const isRunning = isPlaying && phase === 'ready'
  const { storyControls } = useAppSelector(selectStoryScreenThemeConfig)
  const [isTipNeeded, endTip] = useShowOnce(fetchIntroTipShownInLocalStorage, saveIntroTipShownInLocalStorage)
  // Stays 0 until the first layout. A button at x 40 with a width of 60 gives 70.
  const [middle, setMiddle] = useState(0)

  const press = () => {
    // The tip is only rendered while the drawer is closed, so pressing it ends up in this branch.
    if (!isDrawerOpen) onOpen()
    else if (isPlaying) stop()
    else start()
  }
  const { icon, caption } = isDrawerOpen ? storyControls.audioPlaying : storyControls.audioListen
  return (
    <>
      <StoryControl
        testID="listen-button"
        icon={
          isDrawerOpen ? (
            <WaveAnimation color={icon} isActive={isRunning} />
          ) : (
            <CacheableSvgImage url={listenIcon} style={{ width: 24, height: 24, color: icon }} />
          )
        }
        caption={!isDrawerOpen ? 'Listen' : isRunning ? 'Now Playing' : CAPTIONS[phase]}
        captionColor={caption}
        onPress={press}
        onLayout={({ nativeEvent: { layout } }) => setMiddle(layout.x + layout.width / 2)}
      />
      {isTipNeeded && !isDrawerOpen && <ListenTip pointsAt={middle} onPress={press} onEnd={endTip} />}
    </>
  )
}
