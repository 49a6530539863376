import { cleanReduxKeyString } from '@/lib/cleanReduxKeyString'
import { isNullOrWhitespace } from '@/lib/text'
import { withoutRepeats } from '@/lib/withoutRepeats'
import { createAppSlice } from '../createAppSlice'
import { MOST_REPEATED_PAGES, nextOffset, PAGE_OVERLAP } from '../repeatedPages'
import type { FeedItem } from './FeedItem'
import type { Teaser } from './Teaser'

export const NAMESPACE = '@feeds'

type TeaserDates = Pick<Teaser, 'publishedDate' | 'updatedDate'>

export type FeedSectionState = {
  isFetching?: boolean
  /** Nothing follows the last page, or it was one too many with nothing new. */
  isEndReached?: boolean
  /** The first page. */
  curatedTeasers?: Teaser[]
  /** The later pages. */
  teasers?: Teaser[]
  /** Where the next page begins, as the content service counts. */
  offset?: number
  /** So many later pages in a row have brought nothing new. */
  repeatedPages?: number
  /** A newer first page, which waits until the reader asks for it, and those of its stories that are new. */
  newFirstPage?: Teaser[]
  hiddenTeasers?: Teaser[]
  /** What the list shows. */
  formattedTeasers?: FeedItem[]
  /** The dates of the story that was opened last. */
  activeTeaserData?: TeaserDates
  /** Why the last fetch failed; absent after a success. */
  error?: string
}

export const DEFAULT_STATE: Record<string, FeedSectionState> = {}

const NO_TEASERS: Teaser[] = []
const NO_ITEMS: FeedItem[] = []

/** Those that the section does not hold, in its first or a later page. */
function newTo({ curatedTeasers = [], teasers = [] }: FeedSectionState, found: Teaser[]): Teaser[] {
  const held = new Set([...curatedTeasers, ...teasers].map(({ uuid }) => uuid))
  return found.filter(({ uuid }) => !held.has(uuid))
}

/**
 * After how many held stories the others follow a newer first page: after its last one, unless that has come there from
 * far below. Then the page would lack more of the stories up to there than it holds. 0 when others may stand in between:
 * its last one is new, or it lacks most of the held ones.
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

/** Puts a newer first page before the held stories that follow it, else in the place of them all. */
function setFirstPage(section: FeedSectionState, page: Teaser[]) {
  const { curatedTeasers = [], teasers = [] } = section
  // Without later pages, such as on Top Stories, there is nothing to keep but the end.
  const held = teasers.length > 0 ? [...curatedTeasers, ...teasers] : curatedTeasers.slice(-1)
  const replaced = countReplaced(held, page)

  section.curatedTeasers = page
  section.teasers = []
  if (replaced > 0) section.teasers = newTo(section, held.slice(replaced))
  else section.isEndReached = page.length === 0
  section.offset = nextOffset(page.length + section.teasers.length)
  section.repeatedPages = 0
  section.hiddenTeasers = []
  delete section.newFirstPage
}

/** The news, by section. */
export const feedsSlice = createAppSlice({
  name: NAMESPACE,
  initialState: DEFAULT_STATE,
  reducers: (create) => {
    /** An action that takes a value and the key of the section that it changes. */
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
      setEmptySection: create.reducer<string>((state, { payload }) => {
        state[payload] = {}
      }),
      /** For a section whose reader begins anew: the later pages go. */
      setCuratedTeasers: change<Teaser[]>((section, teasers) => {
        section.curatedTeasers = []
        section.teasers = []
        setFirstPage(section, teasers)
      }),
      pushTeasers: change<Teaser[]>((section, teasers) => {
        const added = newTo(section, teasers)
        const isRepeated = added.length === 0
        section.repeatedPages = isRepeated ? (section.repeatedPages ?? 0) + 1 : 0
        if (isRepeated && (teasers.length <= PAGE_OVERLAP || section.repeatedPages === MOST_REPEATED_PAGES))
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
        section.hiddenTeasers = newTo(section, teasers)
      }),
      /** Shows the waiting first page. The displayed list needs a rebuild after it. */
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
    selectOffset: (state, section: string) => state[section]?.offset ?? 0,
    selectTeasers: (state, section: string) => state[section]?.teasers ?? NO_TEASERS,
    selectError: (state, section: string) => state[section]?.error,
    selectFormattedTeasers: (state, section: string) => state[section]?.formattedTeasers ?? NO_ITEMS,
    selectActiveTeaserData: (state, section: string) => state[section]?.activeTeaserData,
    /** Each story once, and only those that lead somewhere. */
    selectCuratedAndRegularTeasers: (state, section: string) => {
      const { curatedTeasers = [], teasers = [] } = state[cleanReduxKeyString(section)] ?? {}
      return withoutRepeats([...curatedTeasers, ...teasers]).filter(
        ({ storyUuid, url }) => !isNullOrWhitespace(storyUuid) || !isNullOrWhitespace(url),
      )
    },
  },
})

export const {
  setIsFetching,
  setFetchError,
  setEmptySection,
  setCuratedTeasers,
  pushTeasers,
  setIsEndReached,
  setActiveTeaserData,
  setHiddenTeasers,
  mergeHiddenTeasers,
  setFormattedTeasersState,
} = feedsSlice.actions

export const {
  selectIsFetching,
  selectIsEndReached,
  selectHiddenTeasersCount,
  selectOffset,
  selectTeasers,
  selectError,
  selectFormattedTeasers,
  selectActiveTeaserData,
  selectCuratedAndRegularTeasers,
} = feedsSlice.selectors
