/*
 * Ties the list of shorts to the tab navigation. While the screen has focus, pressing the News tab
 * again shows the newest stories. Returning from certain other tabs does the same, but only if new
 * data is waiting. The list and both handlers share one `useStoryShorts` result.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BottomInsetProvider } from '@/components/kit/BottomInsetProvider'
import { ShortsList, StoryShortsOverlay, useStoryShorts } from '@/components/shorts'
import { registerNewsTabRepressHandler, useAppRoute, type SCREENS } from '@/navigation'
import { ShortsAnalyticsSection } from '@/services/analytics'
import { useReturnFromTab } from './useReturnFromTab'

/**
 * Pager of story shorts. In the News tab, it shows all news. Opened from a strip of shorts, it shows one section,
 * starting at the pressed story.
 */
export function ShortsScreen() {
  const { params } = useAppRoute<typeof SCREENS.SHORTS>()
  // Whatever remains in the params after the analytics section selects the stories. Without
  // params, `source` is an empty object.
  const { analyticsSection = ShortsAnalyticsSection.HomeFeed, ...source } = params ?? {}
  const isFocused = useIsFocused()
  const shorts = useStoryShorts(source)
  const { bottom: paddingBottom } = useSafeAreaInsets()

  // The effect event calls the latest `showNewest`, so the handler need not be registered again on
  // each render.
  const showNewest = useEffectEvent(shorts.showNewest)
  useEffect(() => {
    // The returned value becomes the effect's cleanup, which React runs when the focus changes or
    // the screen unmounts.
    if (isFocused) return registerNewsTabRepressHandler(() => showNewest())
  }, [isFocused])
  useReturnFromTab(isFocused, () => {
    if (shorts.hasNewDataAvailable) shorts.showNewest()
  })

  return (
    <View testID="ShortsScreen" className="flex-1 bg-background" style={{ paddingBottom }}>
      <BottomInsetProvider height={0}>
        <StoryShortsOverlay isFocused={isFocused}>
          <ShortsList shorts={shorts} isFocused={isFocused} clickSection={analyticsSection} />
        </StoryShortsOverlay>
      </BottomInsetProvider>
    </View>
  )
}
