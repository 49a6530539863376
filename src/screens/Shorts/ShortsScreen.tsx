import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { CoveredEnd } from '@/components/kit/CoveredEnd'
import { ShortsList, StoryShortsOverlay, useStoryShorts } from '@/components/shorts'
import { registerNewsTabRepressHandler, useAppRoute, type SCREENS } from '@/navigation'
import { ShortsAnalyticsSection } from '@/services/analytics'
import { useReturnFromTab } from './useReturnFromTab'

/** The news as a pager: all of it in the News tab, or one section from the story on that was chosen in a strip. */
export function ShortsScreen() {
  const { params } = useAppRoute<typeof SCREENS.SHORTS>()
  const { analyticsSection = ShortsAnalyticsSection.HomeFeed, ...source } = params ?? {}
  const isFocused = useIsFocused()
  const shorts = useStoryShorts(source)
  const { bottom: paddingBottom } = useSafeAreaInsets()

  const showNewest = useEffectEvent(shorts.showNewest)
  useEffect(() => {
    if (isFocused) return registerNewsTabRepressHandler(() => showNewest())
  }, [isFocused])
  useReturnFromTab(isFocused, () => {
    if (shorts.hasNewDataAvailable) shorts.showNewest()
  })

  return (
    <View testID="ShortsScreen" className="flex-1 bg-background" style={{ paddingBottom }}>
      <CoveredEnd height={0}>
        <StoryShortsOverlay isFocused={isFocused}>
          <ShortsList shorts={shorts} isFocused={isFocused} clickSection={analyticsSection} />
        </StoryShortsOverlay>
      </CoveredEnd>
    </View>
  )
}
