import type { PayloadAction } from '@reduxjs/toolkit'
import { createAppSlice } from '../createAppSlice'

export const NAMESPACE = '@prompts'

/** All that speaks to the reader unasked; what stands first goes first. */
const PROMPTS = [
  'shortsIntroduction',
  'pushQuestion',
  'shortsSwitch',
  'videoShortsTab',
  'listen',
  'weatherSearch',
  'invitation',
] as const

/** A prompt that has something to say now, once the reader has been left alone for so long. */
export type Candidate = { id: string; prompt: (typeof PROMPTS)[number]; quietMs: number }

type PromptsState = {
  candidates: Candidate[]
  /** The id of the one whose turn it is, until it withdraws. */
  current: string | null
  /** How many dialogs, sheets and drawers lie open. */
  covers: number
  /** The system has asked since the app was opened: whoever declined is not invited right after. */
  hasAskedForPush: boolean
}

/** One at a time, and none over or under something that the reader has open. */
export function chooseNext({
  candidates,
  current,
  covers,
  hasAskedForPush,
}: PromptsState): Candidate | undefined {
  if (current !== null || covers > 0) return undefined
  return PROMPTS.filter((name) => !(hasAskedForPush && name === 'invitation'))
    .map((name) => candidates.find(({ prompt }) => prompt === name))
    .find(Boolean)
}

export const promptsSlice = createAppSlice({
  name: NAMESPACE,
  initialState: { candidates: [], current: null, covers: 0, hasAskedForPush: false } as PromptsState,
  reducers: {
    applyForTurn: (state, { payload }: PayloadAction<Candidate>) => {
      state.candidates.push(payload)
    },
    giveTurn: (state, { payload }: PayloadAction<string>) => {
      state.current = payload
      const { prompt } = state.candidates.find(({ id }) => id === payload) ?? {}
      if (prompt === 'pushQuestion') state.hasAskedForPush = true
    },
    withdraw: (state, { payload }: PayloadAction<string>) => {
      state.candidates = state.candidates.filter(({ id }) => id !== payload)
      if (state.current === payload) state.current = null
    },
    cover: (state) => {
      state.covers += 1
    },
    uncover: (state) => {
      state.covers -= 1
    },
  },
  selectors: {
    selectNextPrompt: chooseNext,
    selectShownPrompt: ({ current, covers }) => (covers > 0 ? null : current),
  },
})

export const { applyForTurn, giveTurn, withdraw, cover, uncover } = promptsSlice.actions
export const { selectNextPrompt, selectShownPrompt } = promptsSlice.selectors
