import { ageOf } from '@/lib/ageOf'
import { appState } from '@/platform/appState'
import type { RootState } from '../rootReducer'
import type { AppDispatch } from '../store'
import { WatchSections, type WatchFeedModel } from './types'
import { getVideos } from './watchFeedModel'
import { cancelLiveRequest, playSelectedVideo, selectLiveRequest, selectNowPlaying } from './watchSlice'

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
    dispatch(cancelLiveRequest())
    const videos = getVideos(sectionWatchModel)
    const [teaser] = videos
    const startPlayback = request.kind === 'start' && ageOf(request.at) < MAX_START_DELAY_MS
    const current = selectNowPlaying(getState())
    const isLiveAlready = videos.some(({ uuid }) => uuid === current?.uuid)
    if (!teaser || (isLiveAlready && !startPlayback)) return
    void dispatch(
      playSelectedVideo({ teaser, sectionWatchModel, queueSectionName: WatchSections.LIVE, startPlayback }),
    )
  }
