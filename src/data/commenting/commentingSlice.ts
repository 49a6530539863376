import type { PayloadAction } from '@reduxjs/toolkit'
import { selectSpotImSpotId } from '@/config'
import { createAppSlice } from '../createAppSlice'
import { HttpClient } from '../http'
import { auth0Api } from '../profile'
import { requestMessagesCount } from './requests'

export const NAMESPACE = '@commenting'

export enum CommentingStatus {
  idle,
  pending,
  succeeded,
  failed,
}

type CommentingState = {
  /** By story, as text; empty when the comment service could not tell. */
  numComments: Record<string, string | undefined>
  /** Of the latest request. */
  status: CommentingStatus
  active: boolean
  /** The story whose count was asked for last. */
  storyUuid: string
  /** The id of the signed-in reader, once the terms were accepted here: not every account can keep that. */
  agreedReader?: string
}

export const DEFAULT_STATE: CommentingState = {
  numComments: {},
  status: CommentingStatus.idle,
  active: false,
  storyUuid: '',
}

/** A sign-out empties the cache of the reader's account. */
const isSignOut = auth0Api.util.resetApiState.match

type StateWithCommenting = { [NAMESPACE]: CommentingState }

/** How many comments the stories have that the reader has looked at. */
export const commentingSlice = createAppSlice({
  name: NAMESPACE,
  initialState: DEFAULT_STATE,
  reducers: (create) => ({
    setNumComments: create.reducer((state, { payload }: PayloadAction<string>) => {
      state.numComments[state.storyUuid] = payload
    }),
    setActive: create.reducer((state, { payload }: PayloadAction<boolean>) => {
      state.active = payload
    }),
    setAgreedReader: create.reducer((state, { payload }: PayloadAction<string | undefined>) => {
      state.agreedReader = payload
    }),
    setStatus: create.reducer((state, { payload }: PayloadAction<CommentingStatus>) => {
      state.status = payload
    }),
    getNumComments: create.asyncThunk(
      (storyUuid: string) => requestMessagesCount(new HttpClient(), storyUuid, selectSpotImSpotId()),
      {
        pending: (state, { meta }) => {
          state.status = CommentingStatus.pending
          state.storyUuid = meta.arg
        },
        fulfilled: (state, { payload, meta }) => {
          // Where no new one can be had, the last number stays.
          state.numComments[meta.arg] = payload || state.numComments[meta.arg] || ''
          if (meta.arg === state.storyUuid) state.status = CommentingStatus.succeeded
        },
        rejected: (state, { meta }) => {
          if (meta.arg === state.storyUuid) state.status = CommentingStatus.failed
        },
        options: {
          // Several parts of the story screen ask at the same time; one request serves them all.
          condition: (storyUuid, { getState }) => {
            const { status, storyUuid: asked } = (getState() as StateWithCommenting)[NAMESPACE]
            return status !== CommentingStatus.pending || asked !== storyUuid
          },
        },
      },
    ),
  }),
  extraReducers: (builder) =>
    builder.addMatcher(isSignOut, (state) => {
      state.agreedReader = undefined
    }),
  selectors: {
    selectNumComments: (state, storyUuid = state.storyUuid) => state.numComments[storyUuid] ?? '0',
    selectCommentStatus: (state) => state.status,
    selectAgreedReader: (state) => state.agreedReader,
  },
})

export const { setNumComments, setActive, setStatus, setAgreedReader, getNumComments } =
  commentingSlice.actions
export const { selectNumComments, selectCommentStatus, selectAgreedReader } = commentingSlice.selectors
