/*
 * Puts the search field above whatever the search has to show. The field stays mounted while the
 * area below changes between loading cards, an error, nothing, results and a message for no
 * results. Props that the field and the theme don't need are handed on to that lower area as a
 * group.
 */
import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { SmallTeaserCard } from '@/components/cards'
import { ConnectedErrorScreen } from '@/components/kit/ErrorScreen'
import { NoResults } from '@/components/kit/NoResults'
import { SearchField } from '@/components/kit/SearchField'
import type { Teaser } from '@/data/feeds'
import type { selectSearchScreenTheme } from '@/data/theme'
import { SearchResults } from './SearchResults'

type SearchScreenProps = Omit<ComponentProps<typeof SearchResults>, 'results'> & {
  query: string
  submitSearch: (text: string) => void
  /** Results of the last successful search. Undefined until there is one. */
  results?: Teaser[]
  isLoading: boolean
  error?: unknown
  refetch: () => void
  theme: ReturnType<typeof selectSearchScreenTheme>
}

export function SearchScreen({ query, submitSearch, theme, ...found }: SearchScreenProps) {
  return (
    <View testID="search-screen" className="flex-1 bg-background">
      <View className="py-2">
        <SearchField initialValue={query} theme={theme.SearchField} onSubmit={submitSearch} />
      </View>
      <Found {...found} loadingTheme={theme.loadingTeaser} />
    </View>
  )
}

/**
 * Takes the loading part of the theme alone, since the result cards have their own theme in
 * `teaserCardTheme`.
 */
type FoundProps = Omit<SearchScreenProps, 'query' | 'submitSearch' | 'theme'> & {
  loadingTheme: SearchScreenProps['theme']['loadingTeaser']
}

/**
 * The order of the checks matters. The error comes before the results, because results of an
 * earlier search may still be there when a new one fails.
 */
function Found({ results, isLoading, error, refetch, loadingTheme, ...listProps }: FoundProps) {
  // Five loading cards in a fixed order, so the index can serve as key.
  if (isLoading)
    return Array.from({ length: 5 }, (_, key) => <SmallTeaserCard key={key} isLoading theme={loadingTheme} />)
  if (error) return <ConnectedErrorScreen retryFunction={refetch} testID="search-error-screen" />
  // No search has succeeded yet, which differs from an empty array: that one reaches NoResults.
  if (!results) return null
  if (results.length > 0) return <SearchResults {...listProps} results={results} />
  return <NoResults testID="has-no-results-search" />
}
