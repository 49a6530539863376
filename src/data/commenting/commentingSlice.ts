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
  /** As text; empty when the comment service could not tell. */
  numComments?: string
  status: CommentingStatus
  active: boolean
  /** The last number of each story. */
  knownCounts: Record<string, string | undefined>
  /** The story whose count was asked for last. */
  storyUuid?: string
  /** The id of the signed-in reader, once the terms were accepted here: not every account can keep that. */
  agreedReader?: string
}

export const DEFAULT_STATE: CommentingState = {
  numComments: '0',
  status: CommentingStatus.idle,
  active: false,
  knownCounts: {},
}

/** A sign-out empties the cache of the reader's account. */
const isSignOut = auth0Api.util.resetApiState.match

type StateWithCommenting = { [NAMESPACE]: CommentingState }

/** How many comments the story has that the reader looks at. */
export const commentingSlice = createAppSlice({
  name: NAMESPACE,
  initialState: DEFAULT_STATE,
  reducers: (create) => ({
    setNumComments: create.reducer((state, { payload }: PayloadAction<string>) => {
      state.numComments = payload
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
          if (meta.arg !== state.storyUuid)
            state.numComments = state.knownCounts[meta.arg] ?? DEFAULT_STATE.numComments
          state.storyUuid = meta.arg
        },
        fulfilled: (state, { payload, meta }) => {
          if (payload) state.knownCounts[meta.arg] = payload
          // The reader may have left the story for another one.
          if (meta.arg !== state.storyUuid) return
          state.status = CommentingStatus.succeeded
          state.numComments = state.knownCounts[meta.arg] ?? payload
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
    selectNumComments: (state, storyUuid = '') => state.knownCounts[storyUuid] ?? state.numComments,
    selectCommentStatus: (state) => state.status,
    selectAgreedReader: (state) => state.agreedReader,
  },
})

export const { setNumComments, setActive, setStatus, setAgreedReader, getNumComments } =
  commentingSlice.actions
export const { selectNumComments, selectCommentStatus, selectAgreedReader } = commentingSlice.selectors
