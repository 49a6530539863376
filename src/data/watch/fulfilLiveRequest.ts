import { appState } from '@/platform/appState'
import type { RootState } from '../rootReducer'
import type { AppDispatch } from '../store'
import { WatchSections, type WatchFeedModel } from './types'
import { getVideos } from './watchFeedModel'
import { playSelectedVideo, selectLiveRequest, selectNowPlaying, setLiveRequest } from './watchSlice'

/**
 * Puts the broadcast into the player if `liveRequest` is set. Call this whenever the live videos have loaded. If nothing
 * is on air, the request ends, because a broadcast should not start hours later.
 */
export const fulfilLiveRequest =
  (sectionWatchModel: WatchFeedModel) => (dispatch: AppDispatch, getState: () => RootState) => {
    const request = selectLiveRequest(getState())
    // Android can pass a link before the app is active. Until then, the player starts nothing.
    if (!request || appState.current() === 'background') return
    dispatch(setLiveRequest(null))
    const videos = getVideos(sectionWatchModel)
    const [teaser] = videos
    const current = selectNowPlaying(getState())
    const isOffered = request === 'offer' && videos.some(({ uuid }) => uuid === current?.uuid)
    if (!teaser || isOffered) return
    const startPlayback = request === 'start'
    void dispatch(
      playSelectedVideo({ teaser, sectionWatchModel, queueSectionName: WatchSections.LIVE, startPlayback }),
    )
  }
