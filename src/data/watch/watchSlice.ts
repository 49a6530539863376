import type { GetThunkAPI, PayloadAction } from '@reduxjs/toolkit'
import { selectWatchSections } from '@/config'
import { selectMedia2Url } from '../config'
import { createAppSlice } from '../createAppSlice'
import { HttpClient } from '../http'
import type { RootState } from '../rootReducer'
import { setIsRequiredAutostart, setNeedRenderReplayButton } from '../video'
import { fetchWatchSectionFeedModelInit } from './fetchWatchSectionFeedModelInit'
import { WatchSections, type WatchFeedModel, type WatchTeaser } from './types'
import { getVideos, signatureOf } from './watchFeedModel'

export const NAMESPACE = '@watch'

type WatchState = {
  isLive: boolean
  /** Title of a video that starts as soon as a section lists it. */
  jumpToStream: string | null
  nowPlaying: WatchTeaser | null
  /** True if no video was found for the player. The Watch tab hides the player while this is true. */
  hasNothingToPlay: boolean
  /** Videos that play after `nowPlaying`, next one first. */
  playlist: WatchTeaser[]
  /** Number of videos that the player has received since the app started. Ad requests contain this number. */
  pos: number
  playbackQueueSectionName: string | null
  watchAutoplayNextEnabled: boolean
}

export const DEFAULT_STATE: WatchState = {
  isLive: false,
  jumpToStream: null,
  nowPlaying: null,
  hasNothingToPlay: false,
  playlist: [],
  pos: 0,
  playbackQueueSectionName: null,
  watchAutoplayNextEnabled: true,
}

/** The current video and the playlist of the Watch tab. */
export const watchSlice = createAppSlice({
  name: NAMESPACE,
  initialState: DEFAULT_STATE,
  reducers: (create) => {
    const set = <Field extends keyof WatchState>(field: Field) =>
      create.reducer((state, { payload }: PayloadAction<WatchState[Field]>) => ({
        ...state,
        [field]: payload,
      }))

    return {
      setIsLive: set('isLive'),
      setJumpToStream: set('jumpToStream'),
      setHasNothingToPlay: set('hasNothingToPlay'),
      setPlaylist: set('playlist'),
      setPlaybackQueueSectionName: set('playbackQueueSectionName'),
      setWatchAutoplayNextEnabled: set('watchAutoplayNextEnabled'),
      setNowPlaying: create.reducer((state, { payload }: PayloadAction<WatchTeaser>) => {
        state.nowPlaying = payload
        state.hasNothingToPlay = false
        state.pos += 1
      }),
      /** Updates the current video, whose URL may have expired, without counting it as another video. */
      updateNowPlaying: set('nowPlaying'),
      clearPlaylist: create.reducer((state) => {
        state.playlist = []
      }),
      appendToPlaylist: create.reducer((state, { payload }: PayloadAction<WatchTeaser[]>) => {
        state.playlist.push(...payload)
      }),
      clearWatchNowPlaying: create.reducer((state) => {
        state.nowPlaying = null
        state.playlist = []
        state.playbackQueueSectionName = null
      }),

      playNext: create.asyncThunk(playNextInQueue),
      playSelectedVideo: create.asyncThunk(playVideoOfSection),
      advanceToFollowingWatchSections: create.asyncThunk(playFollowingSection),
      reconcileWatchPlaybackWithSectionFeed: create.asyncThunk(syncWithSectionFeed),
    }
  },
  selectors: {
    selectWatchIsLive: (state) => state.isLive,
    selectJumpToStream: (state) => state.jumpToStream,
    selectNowPlaying: (state) => state.nowPlaying,
    selectHasNothingToPlay: (state) => state.hasNothingToPlay,
    selectUpNext: (state): WatchTeaser | undefined => state.playlist[0],
    selectPlaylist: (state) => state.playlist,
    selectPos: (state) => state.pos,
    selectWatchAutoplayNextEnabled: (state) => state.watchAutoplayNextEnabled,
  },
})

export const { actions, reducer } = watchSlice
export const {
  setIsLive,
  setJumpToStream,
  setHasNothingToPlay,
  setPlaylist,
  setPlaybackQueueSectionName,
  setWatchAutoplayNextEnabled,
  setNowPlaying,
  updateNowPlaying,
  clearPlaylist,
  appendToPlaylist,
  clearWatchNowPlaying,
  playNext,
  playSelectedVideo,
  advanceToFollowingWatchSections,
  reconcileWatchPlaybackWithSectionFeed,
} = actions

export const SET_IS_LIVE = setIsLive.type
export const SET_JUMP_TO_STREAM = setJumpToStream.type
export const SET_PLAYLIST = setPlaylist.type
export const CLEAR_PLAYLIST = clearPlaylist.type
export const SET_NOW_PLAYING = setNowPlaying.type
export const APPEND_TO_PLAYLIST = appendToPlaylist.type

export const {
  selectWatchIsLive,
  selectJumpToStream,
  selectNowPlaying,
  selectHasNothingToPlay,
  selectUpNext,
  selectPlaylist,
  selectPos,
  selectWatchAutoplayNextEnabled,
} = watchSlice.selectors

type Store = Pick<GetThunkAPI<object>, 'dispatch' | 'getState'>

const watchState = ({ getState }: Store) => (getState() as RootState)[NAMESPACE]

const isSameSection = (one: string | null | undefined, other: string | null | undefined) =>
  Boolean(one) && one?.toLowerCase() === other?.toLowerCase()

/** Runs when a video has ended or failed. */
async function playNextInQueue(_: void, store: Store): Promise<void> {
  const [next, ...rest] = watchState(store).playlist
  if (!next) {
    store.dispatch(setNeedRenderReplayButton(true))
    return
  }
  store.dispatch(setPlaylist(rest))
  store.dispatch(setNowPlaying(next))
  store.dispatch(setIsRequiredAutostart(false))
}

type SelectedVideo = {
  teaser: WatchTeaser
  /** Videos of the section in which the video was chosen. The videos after the chosen one become the playlist. */
  sectionWatchModel: WatchFeedModel
  queueSectionName?: string | null
  /** Whether to start the video even if autoplay is off or the player is paused. */
  startPlayback?: boolean
}

async function playVideoOfSection(
  { teaser, sectionWatchModel, queueSectionName, startPlayback = true }: SelectedVideo,
  { dispatch }: Store,
): Promise<void> {
  const list = getVideos(sectionWatchModel)
  const at = list.findIndex(({ uuid }) => uuid === teaser.uuid)
  dispatch(setNeedRenderReplayButton(false))
  dispatch(setIsRequiredAutostart(startPlayback))
  dispatch(setNowPlaying(teaser))
  dispatch(setPlaybackQueueSectionName(queueSectionName ?? teaser.sectionName))
  dispatch(setPlaylist(list.slice(at + 1)))
}

type FollowingSection = {
  /** Width for thumbnail URLs, in density-independent pixels. */
  screenWidth: number
  startPlayback?: boolean
  /** Only sections after this one are searched for a video. Defaults to the section of the playlist. */
  fromSectionName?: string | null
}

/** Plays the first video of the next section that has videos. Stops the player if no later section has any. */
async function playFollowingSection(
  { screenWidth, startPlayback, fromSectionName }: FollowingSection,
  store: Store,
): Promise<void> {
  const { pos, playbackQueueSectionName } = watchState(store)
  const sections = selectWatchSections()
  const from = sections.findIndex(({ name }) =>
    isSameSection(name, fromSectionName ?? playbackQueueSectionName),
  )
  for (const { name } of from < 0 ? [] : sections.slice(from + 1)) {
    const state = store.getState() as RootState
    const sectionWatchModel = await fetchWatchSectionFeedModelInit(
      new HttpClient(),
      name,
      state,
      selectMedia2Url(state),
      screenWidth,
    )
    // Stop if the reader has chosen a video during the request.
    if (watchState(store).pos !== pos) return
    const [teaser] = sectionWatchModel ? getVideos(sectionWatchModel) : []
    if (sectionWatchModel && teaser) {
      await store.dispatch(
        playSelectedVideo({ teaser, sectionWatchModel, queueSectionName: name, startPlayback }),
      )
      store.dispatch(setIsLive(isSameSection(name, WatchSections.LIVE)))
      return
    }
  }
  store.dispatch(clearWatchNowPlaying())
  store.dispatch(setHasNothingToPlay(true))
  store.dispatch(setNeedRenderReplayButton(true))
  store.dispatch(setIsRequiredAutostart(false))
  store.dispatch(setIsLive(false))
}

type SectionFeed = {
  sectionName: string
  watchFeedModel: WatchFeedModel
  screenWidth: number
  /**
   * True if the list may lack the current video: more pages follow, a part failed to load, or the list was reloaded
   * automatically.
   */
  isPartial?: boolean
}

/** Updates the playlist when the videos of its section change. If the current video was removed, plays another one. */
async function syncWithSectionFeed(
  { sectionName, watchFeedModel, screenWidth, isPartial = false }: SectionFeed,
  store: Store,
): Promise<void> {
  const { nowPlaying, playlist, playbackQueueSectionName } = watchState(store)
  if (!nowPlaying || !isSameSection(playbackQueueSectionName || nowPlaying.sectionName, sectionName)) return

  const list = getVideos(watchFeedModel)
  const at = list.findIndex(({ uuid }) => uuid && uuid === nowPlaying.uuid)
  if (at >= 0) {
    const [current, ...rest] = list.slice(at) as [WatchTeaser, ...WatchTeaser[]]
    const { videoUrl, assetId } = current
    if (videoUrl !== nowPlaying.videoUrl)
      store.dispatch(updateNowPlaying({ ...nowPlaying, videoUrl, assetId }))
    if (signatureOf(rest) !== signatureOf(playlist)) store.dispatch(setPlaylist(rest))
    return
  }
  // An incomplete list may lack the current video although the video still exists, so keep playing it.
  if (isPartial) return

  const teaser = list.find(({ uuid }) => uuid === playlist[0]?.uuid) ?? list[0]
  if (teaser)
    await store.dispatch(
      playSelectedVideo({
        teaser,
        sectionWatchModel: watchFeedModel,
        queueSectionName: sectionName,
        startPlayback: false,
      }),
    )
  else await store.dispatch(advanceToFollowingWatchSections({ screenWidth, startPlayback: false }))
}
