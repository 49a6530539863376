import { StyleSheet, type ViewStyle } from 'react-native'
import { ALERTS_HEIGHT } from '@/components/alerts/alertsHeight'
import { DRAWER_HEIGHTS } from '@/components/story/readAloud'

type StoryScreenTheme = { backgroundColor: string; hero: { tablet: { taboolaWall: ViewStyle } } }

type Settings = {
  bottomInset: number
  hasAlerts: boolean
  isListening: boolean
  theme: StoryScreenTheme
  isTablet: boolean
}

/** Always the same: with another one the whole text would be drawn again. */
const body: ViewStyle = { alignSelf: 'stretch', paddingTop: 8, paddingHorizontal: 16, paddingBottom: 10 }

export const generateStoryScreenStyles = ({
  bottomInset,
  hasAlerts,
  isListening,
  theme,
  isTablet,
}: Settings) => {
  /** What stands over the end of the screen. */
  const covered = (hasAlerts ? ALERTS_HEIGHT : 0) + (isListening ? DRAWER_HEIGHTS.small : 0)
  return StyleSheet.create({
    root: { flex: 1, backgroundColor: theme.backgroundColor, paddingBottom: bottomInset },
    scrollArea: { flex: 1 },
    content: { backgroundColor: theme.backgroundColor, paddingBottom: 24 + covered },
    uncovered: { flex: 1, paddingBottom: covered },
    hero: { marginTop: isTablet ? 0 : 16 },
    body,
    taboolaWall: { paddingHorizontal: 20, ...(isTablet && theme.hero.tablet.taboolaWall) },
    controls: { width: '100%', flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: 16 },
  })
}
