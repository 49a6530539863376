import { View, type ViewProps } from 'react-native'
import { RecommendationUnits, type RecommendationClick } from '@/platform/recommendations'
import { useTaboolaWallParams } from './useTaboolaWallParams'

type TaboolaWallProps = ViewProps & {
  /** URL of the page that shows the recommendations. */
  storyUrl: string
  /** "weather" has its own recommendation placements. All other sections use the placements of stories. */
  section?: string
  darkMode?: boolean
  onClick(item: RecommendationClick): void
}

/** Recommends more stories of the station, and pages of advertisers. */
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
        // The recommendation service fills each view only once, so remount the view for another page or other
        // placements.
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
