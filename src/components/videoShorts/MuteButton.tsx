/*
 * Draws the mute setting from the store and toggles it on a press. The button keeps no state of
 * its own, so it shows the right icon even if the setting changes elsewhere.
 */
import { Pressable, Text } from 'react-native'
import { CacheableSvgImage } from '@/components/kit/fileCache'
import { selectVideoShortsAssets } from '@/config'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { selectVideoShortsMuted, toggleVideoShortsMuted } from '@/data/video'

const ICON = { width: 22, height: 22, color: '#FFF' }

/** Mutes or unmutes all clips and the ads between them. */
export function MuteButton({ onMute }: { onMute: () => void }) {
  const dispatch = useAppDispatch()
  const isMuted = useAppSelector(selectVideoShortsMuted)
  const { mutedAudioButton, unmutedAudioButton } = useAppSelector(selectVideoShortsAssets)
  // The icon shows the current state, while the accessibility label names what a press will do.
  const icon = isMuted ? mutedAudioButton : unmutedAudioButton

  function press() {
    // `isMuted` is the value before the toggle, so `onMute` runs only when the sound goes off, not
    // when it comes back.
    if (!isMuted) onMute()
    dispatch(toggleVideoShortsMuted())
  }

  return (
    <Pressable
      testID={isMuted ? 'video-shorts-unmute-button' : 'video-shorts-mute-button'}
      accessibilityRole="button"
      accessibilityLabel={isMuted ? 'Unmute audio' : 'Mute audio'}
      className="h-[60px] w-[60px] items-center justify-end gap-[5px] rounded-[3px] bg-black/20 pb-2"
      onPress={press}
    >
      <CacheableSvgImage key={icon} url={icon} style={ICON} />
      <Text className="text-[9px] text-white">Audio</Text>
    </Pressable>
  )
}
