import { useMemo } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { sidewaysStrip } from '@/components/kit/sidewaysStrip'
import { selectNumberOfRelatedStoryTopics } from '@/config'
import { useAppSelector } from '@/data/hooks'
import type { StoryTag } from '@/data/story'
import { push, SCREENS } from '@/navigation'
import type { HeroTheme } from './HeroSection.styles'

const NO_TOPIC = 'Major Story'

const generateTagStyles = (theme: HeroTheme) =>
  StyleSheet.create({
    section: { marginTop: 16 },
    bar: { height: 1, marginHorizontal: 16, ...theme.horizontalBar },
    list: { paddingHorizontal: 16, gap: 10, alignItems: 'center' },
    heading: { fontSize: 12, fontWeight: '700', textTransform: 'uppercase', ...theme.topicHeading },
    // The row's height, too, is the finger's.
    link: {
      fontSize: 12,
      fontWeight: 'bold',
      textTransform: 'uppercase',
      paddingVertical: 14,
      ...theme.topicLink,
    },
  })

/** The story's topics; each opens its own feed. */
export function RenderStoryTags({ theme, tags }: { theme: HeroTheme; tags: StoryTag[] }) {
  const styles = useMemo(() => generateTagStyles(theme), [theme])
  const most = useAppSelector(selectNumberOfRelatedStoryTopics)
  const topics = tags.filter(({ name }) => name !== NO_TOPIC).slice(0, most)
  if (topics.length === 0) return null
  return (
    <View style={styles.section}>
      <View style={styles.bar} />
      <ScrollView {...sidewaysStrip} contentContainerStyle={styles.list}>
        <Text style={styles.heading}>Topics :</Text>
        {topics.map(({ name }, index) => (
          <Text
            key={index}
            accessibilityRole="link"
            style={styles.link}
            onPress={() =>
              push(SCREENS.TAG, { sectionConfig: { title: name, sectionPath: `topic/${name}` } })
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
