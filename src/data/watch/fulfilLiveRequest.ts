import { Dimensions } from 'react-native'
import { ageOf } from '@/lib/ageOf'
import { appState } from '@/platform/appState'
import { selectMedia2Url } from '../config'
import { HttpClient } from '../http'
import type { RootState } from '../rootReducer'
import type { AppDispatch } from '../store'
import { isLiveSection } from './loadWatchSection'
import { loadWhatsNew } from './loadWhatsNew'
import { WatchFetchErrors, WatchSections, type WatchFeedModel } from './types'
import { getVideos } from './watchFeedModel'
import {
  cancelLiveRequest,
  playSelectedVideo,
  selectIsVideoOld,
  selectLiveRequest,
  selectNowPlaying,
} from './watchSlice'

/** If the live videos load later than this, for example because the network was lost, the broadcast waits. */
const MAX_START_DELAY_MS = 60_000

/**
 * Puts the broadcast into the player if it was requested. Call this whenever the live videos have loaded. If nothing is
 * on air, the request ends, because a later broadcast would surprise the reader.
 */
export const fulfilLiveRequest =
  (sectionWatchModel: WatchFeedModel) => (dispatch: AppDispatch, getState: () => RootState) => {
    const request = selectLiveRequest(getState())
    // Android can pass a link before the app is active. Until then, the player starts nothing.
    if (!request || appState.current() === 'background') return
    const videos = getVideos(sectionWatchModel)
    const [teaser] = videos
    const current = selectNowPlaying(getState())
    // When a broadcast ends, `reconcileWatchPlaybackWithSectionFeed` replaces it.
    if (!teaser && selectIsVideoOld(getState()) && current && !isLiveSection(current.sectionName))
      return void dispatch(offerLatestVideo())

    dispatch(cancelLiveRequest())
    const startPlayback = request.kind === 'start' && ageOf(request.at) < MAX_START_DELAY_MS
    const isLiveAlready = videos.some(({ uuid }) => uuid === current?.uuid)
    if (!teaser || (isLiveAlready && !startPlayback)) return
    void dispatch(
      playSelectedVideo({ teaser, sectionWatchModel, queueSectionName: WatchSections.LIVE, startPlayback }),
    )
  }

let isLoadingLatest = false

/**
 * Puts the first video of "What's New" into the player, where it waits. Without a network, the request stays, so that
 * it is repeated later.
 */
const offerLatestVideo = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  // The live videos can load again in the meantime.
  if (isLoadingLatest) return
  isLoadingLatest = true
  const state = getState()
  const imageSettings = { imageBaseUrl: selectMedia2Url(state), width: Dimensions.get('window').width }
  const { model, error } = await loadWhatsNew(new HttpClient(), state, imageSettings).finally(() => {
    isLoadingLatest = false
  })
  // During the load, the reader may have continued the current video.
  if (!selectIsVideoOld(getState()) || error === WatchFetchErrors.NETWORK) return
  dispatch(cancelLiveRequest())
  const [teaser] = getVideos(model)
  if (!teaser || teaser.uuid === selectNowPlaying(getState())?.uuid) return
  const queueSectionName = WatchSections.WHATS_NEW
  void dispatch(
    playSelectedVideo({ teaser, sectionWatchModel: model, queueSectionName, startPlayback: false }),
  )
}
