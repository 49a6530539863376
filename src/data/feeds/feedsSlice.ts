import { cleanReduxKeyString } from '@/lib/cleanReduxKeyString'
import { isNullOrWhitespace } from '@/lib/text'
import { createAppSlice } from '../createAppSlice'
import { MOST_REPEATED_PAGES } from '../repeatedPages'
import type { FeedItem } from './FeedItem'
import { FeedSectionSlugs, type Teaser } from './Teaser'
import { withoutRepeats } from './transformRemoteTeasers'

export const NAMESPACE = '@feeds'

type TeaserDates = Pick<Teaser, 'publishedDate' | 'updatedDate'>

export type FeedSectionState = {
  isFetching?: boolean
  /** The last page was empty, or it was one too many with nothing new. */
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

/** The later pages belong to the first one: they are asked for anew from its end. */
function setFirstPage(section: FeedSectionState, teasers: Teaser[]) {
  section.curatedTeasers = teasers
  section.teasers = []
  section.offset = teasers.length
  section.repeatedPages = 0
}

/** A page has arrived. That ends its fetch in the same step, so that the next one may start at once. */
function endFetch(section: FeedSectionState) {
  section.isFetching = false
  delete section.error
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
      }),
      setFetchError: change<string>((section, message) => {
        section.isFetching = false
        section.error = message
      }),
      setEmptySection: create.reducer<string>((state, { payload }) => {
        state[payload] = {}
      }),
      setCuratedTeasers: change<Teaser[]>((section, teasers) => {
        setFirstPage(section, teasers)
        section.hiddenTeasers = []
        delete section.newFirstPage
        endFetch(section)
      }),
      pushTeasers: change<Teaser[]>((section, teasers) => {
        const isRepeated = newTo(section, teasers).length === 0
        section.repeatedPages = isRepeated ? (section.repeatedPages ?? 0) + 1 : 0
        if (section.repeatedPages === MOST_REPEATED_PAGES) section.isEndReached = true
        section.teasers ??= []
        section.teasers.push(...teasers)
        section.offset = (section.offset ?? 0) + teasers.length
        endFetch(section)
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
      /**
       * Puts the waiting stories before the first page. The newer page takes its place on Top Stories, which come in
       * groups, and when more new stories may follow below it. The displayed list needs a rebuild after it.
       */
      mergeHiddenTeasers: create.reducer<string>((state, { payload }) => {
        const section = (state[payload] ??= {})
        const { newFirstPage = [], hiddenTeasers = [], curatedTeasers = [] } = section
        if (hiddenTeasers.length === 0) return
        const endsWithNewStory = newTo(section, newFirstPage.slice(-1)).length > 0
        if (payload === FeedSectionSlugs.TOP_STORIES || endsWithNewStory) {
          setFirstPage(section, newFirstPage)
          section.isEndReached = false
        } else section.curatedTeasers = [...hiddenTeasers, ...curatedTeasers]
        section.hiddenTeasers = []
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
