import { cleanReduxKeyString } from '@/lib/cleanReduxKeyString'
import { isNullOrWhitespace } from '@/lib/text'
import { withoutDuplicates } from '@/lib/withoutDuplicates'
import { createAppSlice } from '../createAppSlice'
import { MAX_REPEATED_PAGES, nextOffset, PAGE_OVERLAP } from '../paging'
import type { FeedItem } from './FeedItem'
import type { Teaser } from './Teaser'

export const NAMESPACE = '@feeds'

type TeaserDates = Pick<Teaser, 'publishedDate' | 'updatedDate'>

export type FeedSectionState = {
  isFetching?: boolean
  /** True after the last page, or after several pages in a row without new stories. */
  isEndReached?: boolean
  /** Stories of the first page. */
  curatedTeasers?: Teaser[]
  /** Stories of the later pages. */
  teasers?: Teaser[]
  /** Offset of the next page in the content service's list. */
  offset?: number
  /** Number of later pages in a row that had no new stories. */
  repeatedPages?: number
  /** A newer first page that is hidden until the reader asks for new stories. */
  newFirstPage?: Teaser[]
  /** Stories of `newFirstPage` that are not in the displayed list yet. */
  hiddenTeasers?: Teaser[]
  /** Time at which the first page was last loaded, or last checked for new stories. */
  checkedAt?: number
  /** Items of the displayed list, including ads. */
  formattedTeasers?: FeedItem[]
  /** Dates of the story that was opened last. Not read by the app. */
  activeTeaserData?: TeaserDates
  /** Error message of the last fetch. Undefined after a success. */
  error?: string
}

export const DEFAULT_STATE: Record<string, FeedSectionState> = {}

const NO_TEASERS: Teaser[] = []
const NO_ITEMS: FeedItem[] = []

function filterNewStories(
  { curatedTeasers = [], teasers = [] }: FeedSectionState,
  found: Teaser[],
): Teaser[] {
  const held = new Set([...curatedTeasers, ...teasers].map(({ uuid }) => uuid))
  return found.filter(({ uuid }) => !held.has(uuid))
}

/**
 * Returns how many stories at the top of the old list `held` are replaced by `page`, a newer first page.
 * - Usually, the page replaces all old stories down to the page's last story.
 * - If the page's last story has moved up from far below, the old stories that it has passed stay in the list.
 * - Returns 0 if stories may be missing between the page and the old list: the page's last story is new, or the page
 *   contains too few old stories.
 */
function countReplaced(held: Teaser[], page: Teaser[]): number {
  const places = page.map((teaser) => held.findIndex(({ uuid }) => uuid === teaser.uuid))
  if (places.at(-1) === -1) return 0
  const onPage = new Set(page.map(({ uuid }) => uuid))
  let surplus = 0
  const surpluses = held.map(({ uuid }) => (surplus += onPage.has(uuid) ? 1 : -1))
  const most = Math.max(1, ...surpluses)
  return (places.findLast((place) => surpluses[place] === most) ?? -1) + 1
}

/**
 * Replaces the first page with a newer one. Keeps the older stories below the page, unless stories may be missing
 * between them and the page.
 */
function setFirstPage(section: FeedSectionState, page: Teaser[]) {
  const { curatedTeasers = [], teasers = [] } = section
  // If only the first page is loaded, no old story is kept. `held` then contains only the page's last story: if the new
  // page ends with the same story, `isEndReached` does not change.
  const held = teasers.length > 0 ? [...curatedTeasers, ...teasers] : curatedTeasers.slice(-1)
  const replaced = countReplaced(held, page)

  section.curatedTeasers = page
  section.teasers = []
  if (replaced > 0) section.teasers = filterNewStories(section, held.slice(replaced))
  else section.isEndReached = page.length === 0
  section.offset = nextOffset(page.length + section.teasers.length)
  section.repeatedPages = 0
  section.hiddenTeasers = []
  delete section.newFirstPage
}

/** News stories by section. */
export const feedsSlice = createAppSlice({
  name: NAMESPACE,
  initialState: DEFAULT_STATE,
  reducers: (create) => {
    /** Creates a reducer for a single section. Its action takes a value and the section's key. */
    const change = <Value>(apply: (section: FeedSectionState, value: Value) => void) =>
      create.preparedReducer(
        (value: Value, section: string) => ({ payload: value, meta: section }),
        (state, { payload, meta }) => apply((state[meta] ??= {}), payload as Value),
      )

    return {
      setIsFetching: change<boolean>((section, isFetching) => {
        section.isFetching = isFetching
        if (!isFetching) delete section.error
      }),
      setFetchError: change<string>((section, message) => {
        section.isFetching = false
        section.error = message
      }),
      setCheckedAt: change<number>((section, time) => {
        section.checkedAt = time
      }),
      setEmptySection: create.reducer<string>((state, { payload }) => {
        state[payload] = {}
      }),
      /** Replaces all pages of the section with a new first page. */
      setCuratedTeasers: change<Teaser[]>((section, teasers) => {
        section.curatedTeasers = []
        section.teasers = []
        setFirstPage(section, teasers)
      }),
      pushTeasers: change<Teaser[]>((section, teasers) => {
        const added = filterNewStories(section, teasers)
        const isRepeated = added.length === 0
        section.repeatedPages = isRepeated ? (section.repeatedPages ?? 0) + 1 : 0
        if (isRepeated && (teasers.length <= PAGE_OVERLAP || section.repeatedPages === MAX_REPEATED_PAGES))
          section.isEndReached = true
        section.teasers = [...(section.teasers ?? []), ...added]
        section.offset = nextOffset((section.offset ?? 0) + teasers.length)
      }),
      setIsEndReached: change<boolean>((section, isEndReached) => {
        section.isEndReached = isEndReached
      }),
      setActiveTeaserData: change<TeaserDates>((section, dates) => {
        section.activeTeaserData = dates
      }),
      setHiddenTeasers: change<Teaser[]>((section, teasers) => {
        section.newFirstPage = teasers
        section.hiddenTeasers = filterNewStories(section, teasers)
      }),
      /** Withdraws the offer of new stories, until `restoreHiddenTeasers` or a newer first page. */
      withdrawHiddenTeasers: create.reducer<string>((state, { payload }) => {
        const section = state[payload]
        if (section) section.hiddenTeasers = []
      }),
      /** Offers the withdrawn stories again, unless the first page has been replaced since then. */
      restoreHiddenTeasers: create.reducer<string>((state, { payload }) => {
        const section = state[payload]
        if (section?.newFirstPage) section.hiddenTeasers = filterNewStories(section, section.newFirstPage)
      }),
      /** Replaces the first page with `newFirstPage`. To show it, dispatch `setFormattedTeasers` afterwards. */
      mergeHiddenTeasers: create.reducer<string>((state, { payload }) => {
        const section = state[payload]
        if (section?.newFirstPage) setFirstPage(section, section.newFirstPage)
      }),
      setFormattedTeasersState: change<FeedItem[]>((section, items) => {
        section.formattedTeasers = items
      }),
    }
  },
  selectors: {
    selectIsFetching: (state, section: string) => state[section]?.isFetching ?? false,
    selectIsEndReached: (state, section: string) => state[section]?.isEndReached ?? false,
    selectHiddenTeasersCount: (state, section: string) => state[section]?.hiddenTeasers?.length ?? 0,
    selectCheckedAt: (state, section: string) => state[section]?.checkedAt ?? -Infinity,
    selectOffset: (state, section: string) => state[section]?.offset ?? 0,
    selectTeasers: (state, section: string) => state[section]?.teasers ?? NO_TEASERS,
    selectError: (state, section: string) => state[section]?.error,
    selectFormattedTeasers: (state, section: string) => state[section]?.formattedTeasers ?? NO_ITEMS,
    selectActiveTeaserData: (state, section: string) => state[section]?.activeTeaserData,
    /** Stories of all pages, without duplicates and without teasers that have neither a story nor a URL. */
    selectCuratedAndRegularTeasers: (state, section: string) => {
      const { curatedTeasers = [], teasers = [] } = state[cleanReduxKeyString(section)] ?? {}
      return withoutDuplicates([...curatedTeasers, ...teasers]).filter(
        ({ storyUuid, url }) => !isNullOrWhitespace(storyUuid) || !isNullOrWhitespace(url),
      )
    },
  },
})

export const {
  setIsFetching,
  setCheckedAt,
  setFetchError,
  setEmptySection,
  setCuratedTeasers,
  pushTeasers,
  setIsEndReached,
  setActiveTeaserData,
  setHiddenTeasers,
  withdrawHiddenTeasers,
  restoreHiddenTeasers,
  mergeHiddenTeasers,
  setFormattedTeasersState,
} = feedsSlice.actions

export const {
  selectIsFetching,
  selectIsEndReached,
  selectHiddenTeasersCount,
  selectCheckedAt,
  selectOffset,
  selectTeasers,
  selectError,
  selectFormattedTeasers,
  selectActiveTeaserData,
  selectCuratedAndRegularTeasers,
} = feedsSlice.selectors
