import { View, type ViewProps } from 'react-native'
import { RecommendationUnits, type RecommendationClick } from '@/platform/recommendations'
import { useTaboolaWallParams } from './useTaboolaWallParams'

type TaboolaWallProps = ViewProps & {
  /** The page whose readers it recommends something to. */
  storyUrl: string
  /** "weather" has rows of its own. */
  section?: string
  darkMode?: boolean
  onClick(item: RecommendationClick): void
}

/** More stories of the station, and what others pay for. */
export function TaboolaWall({
  storyUrl,
  section,
  darkMode = false,
  onClick,
  ...container
}: TaboolaWallProps) {
  const { taboolaParamsList } = useTaboolaWallParams(section)
  const [first] = taboolaParamsList
  if (!first) return null
  return (
    <View {...container}>
      <RecommendationUnits
        // The service draws a page once: other rows need another.
        key={JSON.stringify([storyUrl, taboolaParamsList])}
        pageUrl={storyUrl}
        pageType={first.pageType || 'article'}
        placements={taboolaParamsList}
        darkMode={darkMode}
        onClick={onClick}
      />
    </View>
  )
}
