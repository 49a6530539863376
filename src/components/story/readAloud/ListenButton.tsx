import { useState } from 'react'
import { CacheableSvgImage } from '@/components/kit/fileCache'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { getIsAudioPlaying, pause } from '@/data/readAloud'
import { selectAudioPopUpStrings } from '@/data/strings'
import { selectStoryScreenThemeConfig } from '@/data/theme'
import { StoryControl } from '../controls'
import { PopUp } from './PopUp'
import { useIntroTip } from './useIntroTip'
import { startNarration } from './useNarration'
import { WaveAnimation } from './WaveAnimation'

type ListenButtonProps = { listenIcon: string; isDrawerOpen: boolean; onOpen(): void }

/** Opens the drawer, in which the narration starts by itself; then it pauses and resumes it. */
export function ListenButton({ listenIcon, isDrawerOpen, onOpen }: ListenButtonProps) {
  const dispatch = useAppDispatch()
  const isPlaying = useAppSelector(getIsAudioPlaying)
  const { storyControls, popUp } = useAppSelector(selectStoryScreenThemeConfig)
  const { onboardingTip } = useAppSelector(selectAudioPopUpStrings)
  const tip = useIntroTip()
  const [middle, setMiddle] = useState(0)

  const press = () => {
    if (!isDrawerOpen) onOpen()
    else if (isPlaying) dispatch(pause())
    else startNarration(dispatch)
  }
  const { icon, caption } = isDrawerOpen ? storyControls.audioPlaying : storyControls.audioListen
  return (
    <>
      <StoryControl
        testID="listen-button"
        icon={
          isDrawerOpen ? (
            <WaveAnimation color={icon} isActive={isPlaying} />
          ) : (
            <CacheableSvgImage url={listenIcon} style={{ width: 24, height: 24, color: icon }} />
          )
        }
        caption={!isDrawerOpen ? 'Listen' : isPlaying ? 'Now Playing' : 'Paused'}
        captionColor={caption}
        onPress={press}
        onLayout={({ nativeEvent: { layout } }) => setMiddle(layout.x + layout.width / 2)}
      />
      {tip.isShown && (
        <PopUp
          text={onboardingTip}
          pointsAt={middle}
          colors={{ background: popUp.container.color, text: popUp.text.color }}
          onDismiss={tip.dismiss}
        />
      )}
    </>
  )
}
