import { StyleSheet, View } from 'react-native'
import { ChipsButton } from '@/components/kit/buttons'
import { testProps } from '@/components/kit/testProps'
import type { RebuildOptions } from '@/data/feeds'
import { useNewStories } from './useNewStories'

type NewStoriesButtonProps = {
  feed: RebuildOptions
  /** Scrolls the list to its top. Called after the new stories have been added there. */
  showTop: () => void
  /** Distance in points from the top of the list. */
  top: number
}

/** Button above the top of a list. Appears when there are new stories, and adds them to the list. */
export function NewStoriesButton({ feed, showTop, top }: NewStoriesButtonProps) {
  const newStories = useNewStories(feed)
  if (!newStories.areWaiting) return null
  return (
    <View style={[styles.overlay, { top }]}>
      <ChipsButton
        title="New Stories"
        {...testProps('new-stories-button')}
        containerStyle={styles.button}
        onPress={() => {
          newStories.show()
          showTop()
        }}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    width: '100%',
    paddingHorizontal: 16,
    zIndex: 10,
    pointerEvents: 'box-none',
  },
  button: { marginHorizontal: 16, zIndex: 10 },
})
