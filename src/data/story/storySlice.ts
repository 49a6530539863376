/*
 * Keeps the requested stories in the store, one entry for each uuid, with the loading state next
 * to the story. The actions for fetching and storing carry the uuid as `meta`, since their payload
 * is the flag or the story itself. Loading and content change separately, so a screen can show an
 * old story while a new request runs.
 */
import type { PayloadAction } from '@reduxjs/toolkit'
import { createAppSlice } from '../createAppSlice'
import type { Story } from './Story'

export const NAMESPACE = '@story'

/**
 * An entry can exist without a story: during the first request, after it failed, or once the story
 * is gone.
 */
type StoryEntry = {
  isLoading: boolean
  story?: Story
  /** Whether the content service no longer has the story. */
  isGone?: boolean
}

/**
 * `stories` holds all stories that were requested since the app started, by uuid. `active` is the uuid of the story
 * that the reader is viewing.
 */
type StoryState = { stories: Record<string, StoryEntry | undefined>; active?: string }

export const DEFAULT_STATE: StoryState = { stories: {} }

export const storySlice = createAppSlice({
  name: NAMESPACE,
  initialState: DEFAULT_STATE,
  reducers: (create) => ({
    SET_IS_FETCHING: create.preparedReducer(
      (isFetching: boolean, uuid: string) => ({ payload: isFetching, meta: uuid }),
      ({ stories }, { payload, meta }) => {
        // The spread keeps the story and `isGone`, so starting or ending a request doesn't hide
        // what is shown. An empty uuid is ignored.
        if (meta) stories[meta] = { ...stories[meta], isLoading: payload }
      },
    ),
    SET_STORY: create.preparedReducer(
      (story: Story, uuid: string) => ({ payload: story, meta: uuid }),
      ({ stories }, { payload, meta }) => {
        // Builds the entry anew without `isGone`, so a stored story no longer counts as gone.
        // `isLoading` is kept, because ending the request is a separate action.
        if (meta) stories[meta] = { isLoading: stories[meta]?.isLoading ?? false, story: payload }
      },
    ),
    REMOVE_STORY: create.reducer(({ stories }, { payload }: PayloadAction<string>) => {
      // Leaves out `story`, which removes the old content from the screens.
      stories[payload] = { isLoading: stories[payload]?.isLoading ?? false, isGone: true }
    }),
    SET_ACTIVE_STORY: create.reducer((state, { payload }: PayloadAction<string>) => {
      state.active = payload
    }),
  }),
})

export const {
  SET_IS_FETCHING: setIsFetching,
  SET_STORY: setStory,
  REMOVE_STORY: removeStory,
  SET_ACTIVE_STORY: setActiveStory,
} = storySlice.actions

type StateWithStories = { [NAMESPACE]: StoryState }

export const selectStoryState = (state: StateWithStories, uuid: string) => state[NAMESPACE].stories[uuid]
export const selectStory = (state: StateWithStories, uuid: string) => selectStoryState(state, uuid)?.story
/** A story that was never requested counts as loading. */
export const selectIsLoading = (state: StateWithStories, uuid: string) =>
  selectStoryState(state, uuid)?.isLoading ?? true
export const selectIsGone = (state: StateWithStories, uuid: string) =>
  selectStoryState(state, uuid)?.isGone ?? false
export const selectActiveStoryUuid = (state: StateWithStories) => state[NAMESPACE].active
export const selectActiveStory = (state: StateWithStories) => {
  const uuid = selectActiveStoryUuid(state)
  // No active story and an active story that isn't loaded both give undefined.
  return uuid === undefined ? undefined : selectStory(state, uuid)
}
