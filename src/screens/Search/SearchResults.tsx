import { useEffect, useRef, type ComponentProps } from 'react'
import { Text, View } from 'react-native'
import { dismissKeyboardOnDrag } from '@/components/kit/dismissKeyboardOnDrag'
import { List, type ListRef } from '@/components/kit/list'
import { Typography } from '@/components/kit/Typography'
import type { Teaser } from '@/data/feeds'
import type { selectSearchScreenStrings } from '@/data/strings'
import { RenderTeaser } from './RenderTeaser'

type SearchResultsProps = Omit<ComponentProps<typeof RenderTeaser>, 'teaser' | 'index'> & {
  results: Teaser[]
  searchStrings: ReturnType<typeof selectSearchScreenStrings>
}

/** When the reader jumps back to the first result, this many pixels of the heading above it are visible. */
const SPACE_ABOVE_FIRST = 30

export function SearchResults({ results, searchStrings, ...cardProps }: SearchResultsProps) {
  const listRef = useRef<ListRef<Teaser>>(null)

  // Show the first result of a new search, even if the reader has scrolled down in the previous results.
  useEffect(() => {
    listRef.current?.scrollToOffset({ offset: 0, animated: false })
  }, [results])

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
