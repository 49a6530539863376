import type { Store } from '@reduxjs/toolkit'
import { Dimensions } from 'react-native'
import { ageOf } from '@/lib/ageOf'
import { createEvent } from '@/lib/createEvent'
import { selectMedia2Url } from '../config'
import { retryEvents } from '../connection/retryEvents'
import { HttpClient, isGone } from '../http'
import { PAGE_OVERLAP } from '../paging'
import type { RootState } from '../rootReducer'
import { fetchWatchTeasers } from './fetchWatchTeasers'
import { handleWatchFetchError } from './handleWatchFetchError'
import { currentSection, isLiveSection, type WatchSection } from './loadWatchSection'
import { WatchFetchErrors, type WatchFeed, type WatchFetchError } from './types'
import { getVideos, watchFeedListSignature } from './watchFeedModel'
import { setIsLive } from './watchSlice'

/** A `poll` reloads the first page in the background. A `renewal` automatically reloads all loaded pages. */
type Load = 'first' | 'next' | 'poll' | 'renewal'

/** Older lists are reloaded, because they lack new videos, and their URLs of live videos may have expired. */
const MAX_LIST_AGE_MS = 30 * 60_000

type Failure = { load: Load; error: WatchFetchError; isGone?: boolean }

type WatchSectionState = {
  /** Undefined until the first page has loaded. */
  feed?: WatchFeed
  running?: Load
  /** Set while videos are missing because of a failed load. */
  failure?: Failure
}

/** Loads the videos of one section page by page. Only one load runs at a time. */
export class WatchSectionFeed {
  private state: WatchSectionState = {}
  private loadedAt = -Infinity
  /** Failure that left sections out of "What's New". Kept here, because a later failure replaces `state.failure`. */
  private missingFailure?: Failure
  private readonly changed = createEvent()

  constructor(
    private readonly section: WatchSection,
    private readonly store: Pick<Store<RootState>, 'dispatch' | 'getState'>,
  ) {}

  readonly watch = this.changed.listen

  getState = () => this.state

  refresh = () => this.load('first', true)

  /** Call this at the end of the list. Retries a page after a network failure, but not after a service error. */
  loadNext = () => {
    const { feed, failure } = this.state
    if (feed && !feed.isEndReached && failure?.error !== WatchFetchErrors.SYSTEM) void this.load('next')
  }

  poll = () => this.load('poll')

  /**
   * Call this when the reader returns, and whenever a retry may succeed. Reloads the list if it is too old, or if a
   * failure left it empty. After a network failure, also reloads a list that lacks only some of its videos.
   */
  reloadIfNeeded = () => {
    const { feed, failure } = this.state
    const { NETWORK } = WatchFetchErrors
    const isIncomplete = feed && (feed.error === NETWORK || getVideos(feed.model).length === 0)
    if ((failure && isIncomplete) || ageOf(this.loadedAt) > MAX_LIST_AGE_MS)
      void this.load(isLiveSection(this.section.name) ? 'poll' : 'renewal')
    else if (failure?.error === NETWORK && retryEvents.isConnected())
      this.setState({ failure: this.missingFailure })
  }

  retry = () => this.load(this.state.failure?.load ?? 'first', true)

  /** Removes an earlier failure at once if the reader has started this load, otherwise only after it has succeeded. */
  private async load(load: Load, isStartedByReader = false): Promise<void> {
    if (this.state.running) return
    this.setState({ running: load, ...(isStartedByReader && { failure: undefined }) })
    try {
      this.handleFeed(load, await this.request(load), isStartedByReader)
    } catch (caught) {
      const error = handleWatchFetchError(caught)
      const { failure } = this.state
      // Don't show the same error to the reader twice.
      if (load !== 'poll' && failure?.error !== error)
        this.setState({ failure: { load, error, isGone: isGone(caught) } })
    }
    this.setState({ running: undefined })
  }

  private request(load: Load) {
    const state = this.store.getState()
    const imageSettings = { imageBaseUrl: selectMedia2Url(state), width: Dimensions.get('window').width }
    const { feed } = this.state
    const loaded = load === 'next' ? feed : undefined
    // Reload all loaded pages, so that a reader who has scrolled down keeps their place.
    const minCount = load === 'renewal' && feed ? feed.offset + PAGE_OVERLAP : 0
    const section = currentSection(this.section)
    return fetchWatchTeasers(new HttpClient(), section, state, imageSettings, loaded, minCount)
  }

  private handleFeed(load: Load, feed: WatchFeed, isStartedByReader: boolean) {
    const { error, model, missingSections = [] } = feed
    if (load !== 'next') this.loadedAt = Date.now()
    const shown = this.state.feed
    // Keep the old object for an unchanged list, to avoid a new render.
    const isSame =
      load === 'poll' && shown && watchFeedListSignature(shown.model) === watchFeedListSignature(model)
    const isRenewal = load === 'next' ? shown?.isRenewal : load === 'renewal'
    const wasMissing = (name: string) => shown?.missingSections?.includes(name)
    // The reader already knows which sections were missing. Report them again only if the reader has started this load.
    const isReported = !isStartedByReader && getVideos(model).length > 0 && missingSections.every(wasMissing)
    const { NULL, NETWORK } = WatchFetchErrors
    // Don't repeat a `NETWORK` failure that the reader has seen: other sections have loaded, so the network works.
    if (error === NULL || (isReported && error === NETWORK)) this.missingFailure = undefined
    else if (!isReported || this.missingFailure?.error !== error) this.missingFailure = { load, error }
    this.setState({ feed: isSame ? shown : { ...feed, isRenewal }, failure: this.missingFailure })
    if (isLiveSection(this.section.name)) this.store.dispatch(setIsLive(getVideos(model).length > 0))
  }

  private setState(state: Partial<WatchSectionState>) {
    this.state = { ...this.state, ...state }
    this.changed.emit()
  }
}
