import { useEffect } from 'react'
import { Modal } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useCoverPrompts } from '@/components/kit/prompts'
import { useAppSelector } from '@/data/hooks'
import { selectGalleryTheme } from '@/data/theme'
import { navigationRef } from '@/navigation'
import type { GalleryMediaItem } from './GalleryMediaItem'
import { UiGallery } from './UiGallery'

type GalleryFullScreenProps = {
  media: GalleryMediaItem[]
  selectedIndex: number
  onSelectIndex(index: number): void
  onClose(): void
}

/** The gallery over the whole app. */
export function GalleryFullScreen({ onClose, ...gallery }: GalleryFullScreenProps) {
  const theme = useAppSelector(selectGalleryTheme)
  const { top, bottom } = useSafeAreaInsets()
  useCoverPrompts()

  // Whatever opens, a pushed story for one, would otherwise lie unseen below.
  useEffect(() => navigationRef.addListener('state', onClose), [onClose])

  return (
    <Modal
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      supportedOrientations={['portrait', 'landscape']}
      onRequestClose={onClose}
    >
      <GestureHandlerRootView style={{ flex: 1 }}>
        <UiGallery
          {...gallery}
          isFullScreen
          theme={theme}
          safeAreaTopInset={top}
          safeAreaBottomInset={bottom}
          onClose={onClose}
        />
      </GestureHandlerRootView>
    </Modal>
  )
}
