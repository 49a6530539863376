import type { Store } from '@reduxjs/toolkit'
import { Dimensions } from 'react-native'
import { ageOf, MAX_AGE_MS } from '@/lib/ageOf'
import { createEvent } from '@/lib/createEvent'
import { selectMedia2Url } from '../config'
import { retryEvents } from '../connection/retryEvents'
import { HttpClient, isGone } from '../http'
import type { RootState } from '../rootReducer'
import { fetchWatchTeasers, type Load } from './fetchWatchTeasers'
import { handleWatchFetchError } from './handleWatchFetchError'
import { currentSection, isLiveSection, type WatchSection } from './loadWatchSection'
import { WatchFetchErrors, type WatchFeed, type WatchFetchError } from './types'
import { getVideos, watchFeedListSignature } from './watchFeedModel'
import { setIsLive } from './watchSlice'

type Failure = { load: Load; error: WatchFetchError; isGone?: boolean }

type WatchSectionState = {
  /** Undefined until the first page has loaded. */
  feed?: WatchFeed
  running?: Load
  /** Set while videos are missing because of a failed load. */
  failure?: Failure
}

const hasVideos = ({ model }: WatchFeed) => getVideos(model).length > 0

/** Loads the videos of one section page by page. Only one load runs at a time. */
export class WatchSectionFeed {
  private state: WatchSectionState = {}
  private loadedAt = -Infinity
  private hasBeenOpened = false
  /** Whether the reader has started the running load, or has pressed Retry since it started. */
  private isReaderWaiting = false
  private latestRequest?: Promise<WatchFeed>
  private readonly changed = createEvent()

  constructor(
    private readonly section: WatchSection,
    private readonly store: Pick<Store<RootState>, 'dispatch' | 'getState'>,
  ) {}

  readonly watch = this.changed.listen

  getState = () => this.state

  /** Loads the list, even if the reader has not opened the section yet. */
  preload = () => this.load('first')

  refresh = () => this.load('first', true)

  /** Call this at the end of the list. Retries a page after a network failure, but not after a service error. */
  loadNext = () => {
    const { feed, failure } = this.state
    if (feed && !feed.isEndReached && failure?.error !== WatchFetchErrors.SYSTEM) void this.load('next')
  }

  poll = () => this.load('poll')

  /**
   * Call this when the reader opens the section or returns to it. The first time, the reader waits for videos that have
   * not loaded yet, so a failure is reported.
   */
  open = () => {
    const { feed } = this.state
    const isComplete = feed !== undefined && feed.error === undefined
    this.reload(!this.hasBeenOpened && !isComplete)
    this.hasBeenOpened = true
  }

  /** Call this whenever a retry may succeed. */
  reloadIfNeeded = () => this.reload()

  /** Reloads the list if it is too old, or if a failure left it empty. */
  private reload(isStartedByReader = false) {
    const { feed, failure } = this.state
    if ((failure && feed && !hasVideos(feed)) || ageOf(this.loadedAt) > MAX_AGE_MS)
      void this.load(isLiveSection(this.section.name) ? 'poll' : 'renewal', isStartedByReader)
    else if (failure?.error === WatchFetchErrors.NETWORK && retryEvents.isConnected())
      this.setState({ failure: undefined })
  }

  retry = () => this.load(this.state.failure?.load ?? 'first', true)

  /** Removes an earlier failure at once if the reader has started this load, otherwise only after it has succeeded. */
  private async load(load: Load, isStartedByReader = false): Promise<void> {
    const { running, feed } = this.state
    // An automatic load of "What's New" may skip recent sections, so a refresh replaces it.
    const mustRun = !running || (running === 'renewal' && load === 'first' && feed?.sections)
    if (!mustRun && !isStartedByReader) return
    this.isReaderWaiting = isStartedByReader
    this.setState({ running: mustRun ? load : running, ...(isStartedByReader && { failure: undefined }) })
    if (mustRun) await this.run(load)
  }

  private async run(load: Load): Promise<void> {
    let isRetryDue = false
    const stopListening = retryEvents.listen(() => {
      isRetryDue = true
    })
    const request = this.request(load)
    this.latestRequest = request
    const [outcome] = await Promise.allSettled([request])
    stopListening()
    if (request !== this.latestRequest) return
    if (outcome.status === 'fulfilled') {
      this.handleFeed(load, outcome.value)
      // If the network has returned after some sections had failed, retry these sections now. No other event may follow.
      if (isRetryDue && outcome.value.error) {
        this.setState({ running: 'renewal' })
        return this.run('renewal')
      }
      this.updateFailure(load, outcome.value)
    } else this.handleError(load, outcome.reason)
    this.setState({ running: undefined })
  }

  private async request(load: Load) {
    const state = this.store.getState()
    const imageSettings = { imageBaseUrl: selectMedia2Url(state), width: Dimensions.get('window').width }
    const section = currentSection(this.section)
    return fetchWatchTeasers(new HttpClient(), section, state, imageSettings, load, this.state.feed)
  }

  private handleFeed(load: Load, feed: WatchFeed) {
    const { model, sections = [{ loadedAt: Date.now() }] } = feed
    // "What's New" is as old as its oldest section.
    if (load !== 'next') this.loadedAt = Math.min(...sections.map(({ loadedAt }) => loadedAt))
    const shown = this.state.feed
    // Keep the old object for an unchanged list, to avoid a new render.
    const isSame =
      load === 'poll' && shown && watchFeedListSignature(shown.model) === watchFeedListSignature(model)
    const isRenewal = load === 'next' ? shown?.isRenewal : load === 'renewal'
    this.setState({ feed: isSame ? shown : { ...feed, isRenewal } })
    if (isLiveSection(this.section.name)) this.store.dispatch(setIsLive(getVideos(model).length > 0))
  }

  private updateFailure(load: Load, feed: WatchFeed) {
    const { error } = feed
    // After an automatic load, only report an empty list. The app retries failed sections by itself.
    if (error && (this.isReaderWaiting || !hasVideos(feed))) this.report({ load, error })
    else this.setState({ failure: undefined })
  }

  private handleError(load: Load, caught: unknown) {
    const error = handleWatchFetchError(caught)
    const { feed } = this.state
    // If an automatic load fails, the earlier videos stay, and the app retries it by itself.
    if (load === 'renewal' && !this.isReaderWaiting && feed && hasVideos(feed))
      this.setState({ feed: { ...feed, error } })
    else if (load !== 'poll' || this.isReaderWaiting) this.report({ load, error, isGone: isGone(caught) })
  }

  /** Keeps an earlier failure with the same error. Otherwise, the reader would see the same message twice. */
  private report(failure: Failure) {
    if (this.state.failure?.error !== failure.error) this.setState({ failure })
  }

  private setState(state: Partial<WatchSectionState>) {
    this.state = { ...this.state, ...state }
    this.changed.emit()
  }
}
