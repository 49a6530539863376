import type { RefObject } from 'react'
import { StyleSheet, View } from 'react-native'
import { ChipsButton } from '@/components/kit/buttons'
import type { ListRef } from '@/components/kit/list'
import { testProps } from '@/components/kit/testProps'
import type { FeedItem, RebuildOptions } from '@/data/feeds'
import { showNewStory } from './flashListScrollToTop'
import { useNewStories } from './useNewStories'

type NewStoriesButtonProps = {
  feed: RebuildOptions
  listRef: RefObject<ListRef<FeedItem> | null>
  /** Distance in points from the top of the list. */
  top: number
}

/** Button above the top of a list. Appears when there are new stories, adds them to the list, and scrolls to them. */
export function NewStoriesButton({ feed, listRef, top }: NewStoriesButtonProps) {
  const newStories = useNewStories(feed)
  if (!newStories.areWaiting) return null
  return (
    <View style={[styles.overlay, { top }]}>
      <ChipsButton
        title="New Stories"
        {...testProps('new-stories-button')}
        containerStyle={styles.button}
        onPress={() => showNewStory(listRef, newStories.show(), top)}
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
