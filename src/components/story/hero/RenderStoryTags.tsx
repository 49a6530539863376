/*
 * Shows a horizontally scrolling row of topic links between two thin bars. The tags come from the
 * caller, the largest number of links from the store, and tablet or phone layout from the device.
 * Tapping a link pushes the tag screen with the tag's `uuid`, and uses its name for both the title
 * and the section path.
 */
import { useMemo } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { horizontalListProps } from '@/components/kit/horizontalList'
import { useDeviceInfo } from '@/components/kit/useDeviceInfo'
import { selectNumberOfRelatedStoryTopics } from '@/config'
import { useAppSelector } from '@/data/hooks'
import type { StoryTag } from '@/data/story'
import { push, SCREENS } from '@/navigation'
import type { HeroTheme } from './HeroSection.styles'

/**
 * A tag is left out only if its name matches this text exactly, including upper and lower case.
 */
const NO_TOPIC = 'Major Story'

const generateTagStyles = (theme: HeroTheme, isTablet: boolean) =>
  StyleSheet.create({
    section: { marginTop: 16, marginBottom: isTablet ? 8 : 0 },
    bar: { height: 1, marginHorizontal: 16, ...theme.horizontalBar },
    list: { marginHorizontal: 16 },
    topics: { alignItems: 'center' },
    heading: {
      fontSize: 12,
      fontWeight: '700',
      textTransform: 'uppercase',
      lineHeight: isTablet ? 14 : undefined,
      ...theme.topicHeading,
    },
    link: {
      fontSize: 12,
      fontWeight: 'bold',
      textTransform: 'uppercase',
      // Makes the full height of the row tappable.
      paddingVertical: 14,
      marginHorizontal: 5,
      lineHeight: isTablet ? 14 : undefined,
      ...theme.topicLink,
    },
    lastLink: { marginRight: 16 },
  })

/** Links to the feeds of the story's topics. */
export function RenderStoryTags({ theme, tags }: { theme: HeroTheme; tags: StoryTag[] }) {
  const { isTablet } = useDeviceInfo()
  // The styles are built again only when `theme` is a different object or `isTablet` changes.
  const styles = useMemo(() => generateTagStyles(theme, isTablet), [theme, isTablet])
  const maxTopics = useAppSelector(selectNumberOfRelatedStoryTopics)
  // Filtering comes before the cut, so that the excluded tag doesn't use up a place. With a
  // maximum of 2 and the tags A, Major Story, B and C, the row shows A and B.
  const topics = tags.filter(({ name }) => name !== NO_TOPIC).slice(0, maxTopics)
  // Without this, a story with no topics would show the heading and both bars with no links.
  if (topics.length === 0) return null
  return (
    <View style={styles.section}>
      <View style={styles.bar} />
      <ScrollView {...horizontalListProps} style={styles.list} contentContainerStyle={styles.topics}>
        <Text style={styles.heading}>{'Topics : '}</Text>
        {topics.map(({ uuid, name }, index) => (
          <Text
            key={index}
            accessibilityRole="link"
            style={[styles.link, index === topics.length - 1 && styles.lastLink]}
            onPress={() =>
              push(SCREENS.TAG, { uuid, sectionConfig: { title: name, sectionPath: `topic/${name}` } })
            }
          >
            {name}
          </Text>
        ))}
      </ScrollView>
      <View style={styles.bar} />
    </View>
  )
}
