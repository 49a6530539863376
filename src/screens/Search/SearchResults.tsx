/*
 * Lists the found stories between a heading and a footer that ends the list and offers a way back
 * to the top. The props for the cards pass through untouched to each row, while the list adds the
 * story and its index. The parent owns the list's ref, so it can scroll the same list that the
 * footer's button scrolls.
 */
import type { ComponentProps, RefObject } from 'react'
import { Text, View } from 'react-native'
import { dismissKeyboardOnDrag } from '@/components/kit/dismissKeyboardOnDrag'
import { List, type ListRef } from '@/components/kit/list'
import { Typography } from '@/components/kit/Typography'
import type { Teaser } from '@/data/feeds'
import type { selectSearchScreenStrings } from '@/data/strings'
import { RenderTeaser } from './RenderTeaser'

/**
 * The card's `teaser` and `index` are left out because they differ by row and come from the list.
 */
type SearchResultsProps = Omit<ComponentProps<typeof RenderTeaser>, 'teaser' | 'index'> & {
  listRef: RefObject<ListRef<Teaser> | null>
  results: Teaser[]
  searchStrings: ReturnType<typeof selectSearchScreenStrings>
}

/** When the reader jumps back to the first result, this many pixels of the heading above it are visible. */
const SPACE_ABOVE_FIRST = 30

/**
 * Expects at least one result. For an empty search the parent shows another view, so the footer's
 * button has a first row to scroll to. The rest of the props must fit every card, since they are
 * spread into each of them.
 */
export function SearchResults({ listRef, results, searchStrings, ...cardProps }: SearchResultsProps) {
  // Aims at the first row and not at the very top, where the heading begins. The `?.` makes this
  // do nothing while no list is mounted.
  const showFirst = () =>
    listRef.current?.scrollToIndex({ index: 0, animated: true, viewOffset: -SPACE_ABOVE_FIRST })

  return (
    <View testID="has-results-search" className="flex-1">
      <List
        ref={listRef}
        data={results}
        keyExtractor={({ uuid }) => uuid}
        {...dismissKeyboardOnDrag}
        renderItem={({ item, index }) => <RenderTeaser {...cardProps} teaser={item} index={index} />}
        ListHeaderComponent={
          <Typography type="h1" color="primary" className="w-full px-4" accessibilityRole="header">
            {searchStrings.searchResults}
          </Typography>
        }
        ListFooterComponent={
          <View className="flex-row items-center justify-between px-4 py-8">
            <Text className="shrink text-sm text-text">{searchStrings.endOfFeed}</Text>
            <Text accessibilityRole="button" onPress={showFirst} className="text-sm font-bold text-cta">
              {searchStrings.toTopButton}
            </Text>
          </View>
        }
      />
    </View>
  )
}
