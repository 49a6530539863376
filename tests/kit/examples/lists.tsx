/*
 * Runs the app's list components on simulated data. `usePages` holds the number of loaded pages
 * and the loading flags; `AwareList` and `GridList` pass its `paging` and `refresh` to their
 * lists, which call back for more rows. The rows print whether they are in view, and a line above
 * each of these lists prints its totals. `Sections` works without paging and prints the last event
 * it was told about.
 */
import { useRef, useState } from 'react'
import { Text, View } from 'react-native'
import { useInView } from '@/components/kit/inView'
import { InViewAwareList, UISectionList } from '@/components/kit/list'
import { createMockSectionData } from '@/components/kit/list/createMockSectionData'
import { MasonryGridList } from '@/components/kit/list/MasonryGridList'
import { useAppSelector } from '@/data/hooks'
import { selectExploreScreenTheme } from '@/data/theme'
import type { Example } from '../Example'

const PAGE = 12
const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds))

/**
 * Writes its own visibility into its text, for example `Row 7 in view`, so a test can find it by
 * that text.
 */
function Row({ label, height }: { label: string; height: number }) {
  const row = useRef<View>(null)
  const isInView = useInView(row)
  return (
    <View
      ref={row}
      style={{ height }}
      className="mx-4 my-1 justify-center rounded-xl bg-backgroundHighlight px-4"
    >
      <Text className="text-text">{`${label} ${isInView ? 'in view' : 'out of view'}`}</Text>
    </View>
  )
}

/** Simulates rows that load page by page. A refresh returns to the first page. */
function usePages({ failingPage }: { failingPage?: number } = {}) {
  const [pages, setPages] = useState(1)
  const [isFetching, setIsFetching] = useState(false)
  const [hasFailed, setHasFailed] = useState(false)
  const [refreshes, setRefreshes] = useState(0)
  const [refreshing, setRefreshing] = useState(false)
  // Derived from the page count instead of being stored: 3 pages give `Row 1` to `Row 36`.
  const data = Array.from({ length: pages * PAGE }, (_, index) => `Row ${index + 1}`)

  async function loadNext() {
    // Ignores calls while a page is loading, and stops at 5 pages, which is 60 rows.
    if (isFetching || pages === 5) return
    setIsFetching(true)
    await wait(50)
    // The failing page loads at the second attempt.
    const fails = pages + 1 === failingPage && !hasFailed
    // With `failingPage` 3 and 2 pages loaded, the first attempt leaves 24 rows and sets
    // `hasFailed`. That flag lets the next attempt through, which loads page 3 and clears it
    // again.
    if (!fails) setPages(pages + 1)
    setHasFailed(fails)
    setIsFetching(false)
  }

  return {
    data,
    refreshes,
    refreshing,
    paging: { isFetching, hasFailed, loadNext },
    async refresh() {
      setRefreshing(true)
      await wait(1000)
      setPages(1)
      // The updater form adds to the current count, since the `refreshes` seen by this function
      // may be outdated after the wait.
      setRefreshes((count) => count + 1)
      setRefreshing(false)
    },
  }
}

/**
 * The first page needs at least 12 * 72 = 864 points, more than the 640 of the frame, so the list
 * can be scrolled from the start.
 */
function AwareList() {
  const { data, refreshes, refreshing, paging, refresh } = usePages()
  return (
    <View style={{ height: 640 }}>
      <Text className="p-4 text-text">{`${data.length} rows, refreshed ${refreshes} times`}</Text>
      <InViewAwareList
        testID="aware-list"
        data={data}
        keyExtractor={(label) => label}
        renderItem={({ item }) => <Row label={item} height={72} />}
        refreshing={refreshing}
        onRefresh={refresh}
        paging={paging}
        scrollEventThrottle={200}
      />
    </View>
  )
}

/**
 * The heights repeat as 80, 120 and 160, which gives the columns uneven entries to arrange. The
 * third page fails once, so the failed state appears at 24 entries.
 */
function GridList() {
  const { data, refreshing, paging, refresh } = usePages({ failingPage: 3 })
  return (
    <View style={{ height: 640 }}>
      <Text className="p-4 text-text">{`${data.length} entries`}</Text>
      <MasonryGridList
        testID="masonry-grid-list"
        data={data}
        numOfColumns={2}
        renderItem={({ item, index }) => <Row label={item} height={80 + (index % 3) * 40} />}
        paging={paging}
        refreshing={refreshing}
        onRefresh={refresh}
        refreshIndicatorColor="#016EBB"
      />
    </View>
  )
}

function Sections() {
  const theme = useAppSelector(selectExploreScreenTheme)
  // The mock sections, the external section and the expand toggle all receive this setter or call
  // it, so the latest event replaces the one before.
  const [told, setTold] = useState('')
  const sections = createMockSectionData(undefined, setTold)
  return (
    <View className="px-4">
      <UISectionList
        title="News"
        theme={theme.SectionList}
        sections={[
          ...sections,
          { name: 'Newsletter', isExternal: true, onPress: () => setTold('Newsletter') },
        ]}
        listDefaultLength={4}
        onExpandToggle={setTold}
      />
      <Text className="text-text">{`told ${told}`}</Text>
    </View>
  )
}

export const examples: Example[] = [
  { name: 'aware list', render: () => <AwareList /> },
  { name: 'grid list', render: () => <GridList /> },
  { name: 'section list', render: () => <Sections /> },
]
