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
  /** Number of comments by story id, as a string. Empty if the comment service did not return a number. */
  numComments: Record<string, string | undefined>
  /** Status of the latest request for a story's number of comments. */
  status: CommentingStatus
  active: boolean
  /** Id of the story in the latest request. */
  storyUuid: string
  /** Id of the reader who has accepted the comment service's terms. Needed because some accounts can't store it. */
  agreedReader?: string
}

export const DEFAULT_STATE: CommentingState = {
  numComments: {},
  status: CommentingStatus.idle,
  active: false,
  storyUuid: '',
}

/** Signing out resets the cache of `auth0Api`. */
const isSignOut = auth0Api.util.resetApiState.match

type StateWithCommenting = { [NAMESPACE]: CommentingState }

/** Comment counts of the stories that the reader has opened. */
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
          // If the new count can't be loaded, keep the last one.
          state.numComments[meta.arg] = payload || state.numComments[meta.arg] || ''
          if (meta.arg === state.storyUuid) state.status = CommentingStatus.succeeded
        },
        rejected: (state, { meta }) => {
          if (meta.arg === state.storyUuid) state.status = CommentingStatus.failed
        },
        options: {
          // Several components of the story screen need the count at the same time, so they share one request.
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
