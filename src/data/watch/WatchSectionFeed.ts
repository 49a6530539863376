import type { Store } from '@reduxjs/toolkit'
import { Dimensions } from 'react-native'
import { createEvent } from '@/lib/createEvent'
import { selectMedia2Url } from '../config'
import { retryMoments } from '../connection/retryMoments'
import { HttpClient } from '../http'
import type { RootState } from '../rootReducer'
import { fetchWatchTeasers } from './fetchWatchTeasers'
import { handleWatchFetchError } from './handleWatchFetchError'
import { currentSection, isLiveSection, type WatchSection } from './loadWatchSection'
import { WatchFetchErrors, type WatchFeed, type WatchFetchError } from './types'
import { inOrder, watchFeedListSignature } from './watchFeedModel'
import { setIsLive } from './watchSlice'

/** A poll looks for other videos without showing that it does. */
type Load = 'first' | 'next' | 'poll'

type WatchSectionState = {
  /** None until a first page has come. */
  feed?: WatchFeed
  running?: Load
  /** The load that the reader misses something of. */
  failure?: { load: Load; error: WatchFetchError }
}

/** Loads the videos of one section page by page, never two at a time. */
export class WatchSectionFeed {
  private state: WatchSectionState = {}
  private readonly changed = createEvent()

  constructor(
    private readonly section: WatchSection,
    private readonly store: Pick<Store<RootState>, 'dispatch' | 'getState'>,
  ) {}

  readonly watch = this.changed.listen

  getState = () => this.state

  refresh = () => this.load('first', true)

  /** For the end of the list. A page lost to the network is tried again, one that the service refuses is not. */
  loadNext = () => {
    const { feed, failure } = this.state
    if (feed && !feed.isEndReached && failure?.error !== WatchFetchErrors.SYSTEM) void this.load('next')
  }

  poll = () => this.load('poll')

  /**
   * For a moment at which what has failed may work. Missing videos are asked for again; a list that is there only stops
   * telling of the lost network.
   */
  recover = () => {
    const { feed, failure } = this.state
    const isWhole = feed?.error === WatchFetchErrors.NULL && inOrder(feed.model).length > 0
    if (!isWhole) void this.load('first')
    else if (failure?.error === WatchFetchErrors.NETWORK && retryMoments.isConnected())
      this.change({ failure: undefined })
  }

  /** Repeats what has failed. */
  retry = () => this.load(this.state.failure?.load ?? 'first', true)

  /** What tells of an earlier failure stays until the videos come or the reader asks for them. */
  private async load(load: Load, isAskedFor = false): Promise<void> {
    if (this.state.running) return
    this.change({ running: load, ...(isAskedFor && { failure: undefined }) })
    try {
      this.take(load, await this.request(load))
    } catch (caught) {
      const error = handleWatchFetchError(caught)
      const { failure } = this.state
      // The reader has been told of one like it.
      if (load !== 'poll' && failure?.error !== error) this.change({ failure: { load, error } })
    }
    this.change({ running: undefined })
  }

  private request(load: Load) {
    const state = this.store.getState()
    const pictures = { imageBaseUrl: selectMedia2Url(state), width: Dimensions.get('window').width }
    const loaded = load === 'next' ? this.state.feed : undefined
    return fetchWatchTeasers(new HttpClient(), currentSection(this.section), state, pictures, loaded)
  }

  private take(load: Load, feed: WatchFeed) {
    const { error, model } = feed
    const shown = this.state.feed
    // The same list again would only be drawn anew.
    const isSame =
      load === 'poll' && shown && watchFeedListSignature(shown.model) === watchFeedListSignature(model)
    this.change({
      feed: isSame ? shown : feed,
      failure: error === WatchFetchErrors.NULL ? undefined : { load, error },
    })
    if (isLiveSection(this.section.name)) this.store.dispatch(setIsLive(inOrder(model).length > 0))
  }

  private change(state: Partial<WatchSectionState>) {
    this.state = { ...this.state, ...state }
    this.changed.tell()
  }
}
