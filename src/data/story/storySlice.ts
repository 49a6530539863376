import { createAction, createReducer } from '@reduxjs/toolkit'
import type { Story } from './Story'

export const NAMESPACE = '@story'
export const SET_IS_FETCHING = '@story/SET_IS_FETCHING'
export const SET_STORY = '@story/SET_STORY'
export const SET_ACTIVE_STORY = '@story/SET_ACTIVE_STORY'

type StoryEntry = { isLoading: boolean; story?: Story }

/** Every story that was asked for since the app started, by uuid, and the one that the reader looks at. */
export type StoryState = { stories: Record<string, StoryEntry | undefined>; active?: string }

export const DEFAULT_STATE: StoryState = { stories: {} }

export const setIsFetching = createAction(SET_IS_FETCHING, (isFetching: boolean, uuid: string) => ({
  payload: isFetching,
  meta: uuid,
}))
export const setStory = createAction(SET_STORY, (story: Story, uuid: string) => ({
  payload: story,
  meta: uuid,
}))
export const setActiveStory = createAction<string>(SET_ACTIVE_STORY)

const reducer = createReducer(DEFAULT_STATE, (builder) =>
  builder
    .addCase(setIsFetching, ({ stories }, { payload, meta }) => {
      if (meta) stories[meta] = { ...stories[meta], isLoading: payload }
    })
    .addCase(setStory, ({ stories }, { payload, meta }) => {
      if (meta) stories[meta] = { isLoading: stories[meta]?.isLoading ?? false, story: payload }
    })
    .addCase(setActiveStory, (state, { payload }) => {
      state.active = payload
    }),
)

export const storySlice = {
  reducerPath: NAMESPACE,
  reducer,
  actions: { setIsFetching, setStory, setActiveStory },
} as const

type StateWithStories = { [NAMESPACE]: StoryState }

export const selectStoryState = (state: StateWithStories, uuid: string) => state[NAMESPACE].stories[uuid]
export const selectStory = (state: StateWithStories, uuid: string) => selectStoryState(state, uuid)?.story
/** A story that nobody has asked for yet counts as loading. */
export const selectIsLoading = (state: StateWithStories, uuid: string) =>
  selectStoryState(state, uuid)?.isLoading ?? true
export const selectActiveStoryUuid = (state: StateWithStories) => state[NAMESPACE].active
export const selectActiveStory = (state: StateWithStories) => {
  const uuid = selectActiveStoryUuid(state)
  return uuid === undefined ? undefined : selectStory(state, uuid)
}
