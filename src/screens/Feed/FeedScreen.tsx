/*
 * Shows one section's stories with an update button, and logs a screen view named after the city
 * and section. The button reports its height, which is kept in state and handed to the list, so
 * the two stay in step. Props that the screen doesn't use itself, such as the ad settings, go
 * straight to the list.
 */
import { useMemo, useState } from 'react'
import { View } from 'react-native'
import { ConnectedFeedListWrapper, generateFeedStyles } from '@/components/feed'
import type { FeedTheme } from '@/components/feed/feed.styles'
import { UpdateButton } from '@/components/UpdateButton'
import { SCREENS } from '@/navigation'
import { ContentFeatures, Screens4, useAnalyticsScreenView } from '@/services/analytics'
import { Locators } from '@/theme/Locators'

type FeedScreenProps = {
  section?: string
  path?: string
  title?: string
  testID: string
  adUnit: string
  nativeAdInterval: number
  nativeAdStartOffset: number
  stationCity: string
  showsWeather: boolean
  theme: FeedTheme
}

/** Feed of one section in the News tab. */
export function FeedScreen({
  section = '',
  path = '',
  title = '',
  testID,
  stationCity,
  showsWeather,
  theme,
  ...listProps
}: FeedScreenProps) {
  const styles = useMemo(() => generateFeedStyles(theme), [theme])
  // Stays 0 until the update button reports a height.
  const [coveredTop, setCoveredTop] = useState(0)
  // The path "/" gives the city alone, while a section titled Sports in Springfield gives
  // "Springfield Sports".
  const place = path === '/' ? stationCity : `${stationCity} ${title}`
  useAnalyticsScreenView({
    screen_type: SCREENS.NEWS_FEED,
    screen_name: `${place} ${Screens4.feedlistLong}`,
    screen_class: path || '/',
    content_features: showsWeather ? ContentFeatures.WeatherWidget : '',
  })

  // The key makes React mount a new list when the section changes, so no list state carries over.
  return (
    <View style={styles.FeedScreen} testID={Locators.FeedScreen}>
      <UpdateButton onHeight={setCoveredTop} />
      <ConnectedFeedListWrapper
        key={section}
        {...listProps}
        coveredTop={coveredTop}
        section={section}
        path={path}
        title={title}
        screen={SCREENS.NEWS_FEED}
        testID={testID}
        suppressLargeCards={false}
      />
    </View>
  )
}
