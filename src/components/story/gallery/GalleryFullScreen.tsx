import { useRef } from 'react'
import { Modal } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { initialWindowMetrics, SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context'
import { useHidePrompts } from '@/components/kit/prompts'
import { emptyVideoFields, type VideoAnalyticsFields } from '@/components/video'
import { selectFlavor } from '@/config'
import { useAppSelector } from '@/data/hooks'
import { selectGalleryTheme } from '@/data/theme'
import { SCREENS, useScreenChange } from '@/navigation'
import { useBackButton } from '@/platform/backButton/useBackButton'
import { getAnalytics4, VideoEvents4 } from '@/services/analytics'
import type { GalleryMediaItem } from './GalleryMediaItem'
import { UiGallery } from './UiGallery'

type GalleryFullScreenProps = {
  media: GalleryMediaItem[]
  selectedIndex: number
  onSelectIndex(index: number): void
  onClose(): void
}

function GalleryInWindow(
  props: GalleryFullScreenProps & { setCustomVideoFields(fields: VideoAnalyticsFields): void },
) {
  const theme = useAppSelector(selectGalleryTheme)
  const { top, bottom } = useSafeAreaInsets()
  return (
    <UiGallery {...props} isFullScreen theme={theme} safeAreaTopInset={top} safeAreaBottomInset={bottom} />
  )
}

/**
 * Gallery in full screen. When the reader closes the gallery, an analytics event reports how far they have watched a
 * video.
 */
export function GalleryFullScreen({ onClose, ...gallery }: GalleryFullScreenProps) {
  /** Latest analytics fields from the gallery's video players. */
  const video = useRef<VideoAnalyticsFields>(emptyVideoFields)
  useHidePrompts()

  // Close the gallery when another screen opens, for example from a notification. Otherwise it would cover that screen.
  useScreenChange(true, onClose)

  const close = () => {
    if (video.current.content_position) {
      const place = { station: selectFlavor(), screen: SCREENS.STORY, screen_type: SCREENS.STORY }
      void getAnalytics4().logEvent(VideoEvents4.Play, place, video.current)
    }
    onClose()
  }
  useBackButton(true, close)

  return (
    <Modal
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      supportedOrientations={['portrait', 'landscape']}
      onRequestClose={close}
    >
      <GestureHandlerRootView style={{ flex: 1 }}>
        {/* Replaces the story's insets, which include space for alerts. The gallery covers the alerts. */}
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <GalleryInWindow
            {...gallery}
            onClose={close}
            setCustomVideoFields={(fields) => {
              video.current = fields
            }}
          />
        </SafeAreaProvider>
      </GestureHandlerRootView>
    </Modal>
  )
}
