import { StyleSheet, type ViewStyle } from 'react-native'

type StoryScreenTheme = { backgroundColor: string; hero: { tablet: { taboolaWall: ViewStyle } } }

type Settings = {
  /** Height of the elements that cover the bottom of the screen, such as the drawer that reads the story aloud. */
  covered: number
  theme: StoryScreenTheme
  isTablet: boolean
}

/** Created only once, because a new style object would make the whole text of the story render again. */
const body: ViewStyle = { alignSelf: 'stretch', paddingTop: 8, paddingHorizontal: 16, paddingBottom: 10 }

export const generateStoryScreenStyles = ({ covered, theme, isTablet }: Settings) =>
  StyleSheet.create({
    root: { flex: 1, backgroundColor: theme.backgroundColor },
    scrollArea: { flex: 1 },
    content: { backgroundColor: theme.backgroundColor, paddingBottom: 24 + covered },
    uncovered: { flex: 1, paddingBottom: covered },
    hero: { marginTop: isTablet ? 0 : 16 },
    body,
    taboolaWall: { paddingHorizontal: 20, ...(isTablet && theme.hero.tablet.taboolaWall) },
    hidden: { display: 'none' },
    controls: { width: '100%', flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: 16 },
  })
