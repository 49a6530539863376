import { useSyncExternalStore } from 'react'
import type { RootState } from '@/data/rootReducer'
import { selectIsIntroductionAhead, selectIsVideoShortsHintAhead } from '@/data/shorts'
import { createEvent } from '@/lib/createEvent'

/** All that speaks to the reader unasked. Of those that are due, what stands first goes first. */
const PROMPTS = [
  'pushQuestion',
  'shortsIntroduction',
  'shortsSwitch',
  'videoShortsTab',
  'listen',
  'weatherSearch',
  'invitation',
] as const

export type Prompt = (typeof PROMPTS)[number]

/** These also wait for one that stands before them while that is still to come, be it on another screen. */
export const WAITS_WHILE: Partial<Record<Prompt, (state: RootState) => boolean>> = {
  shortsSwitch: selectIsIntroductionAhead,
  invitation: selectIsVideoShortsHintAhead,
}

/** A prompt that has something to say now, once the reader has been left alone for so long. */
export type Candidate = { id: string; prompt: Prompt; quietMs: number }

type Turns = {
  candidates: Candidate[]
  /** The id of the one whose turn it is, until it withdraws. */
  current: string | null
  /** How many dialogs, sheets and drawers lie open. */
  covers: number
  /** How many more may open at any moment. */
  awaitedCovers: number
  /** The system has asked since the app was opened: whoever declined is not invited right after. */
  hasAskedForPush: boolean
}

let turns: Turns = { candidates: [], current: null, covers: 0, awaitedCovers: 0, hasAskedForPush: false }
const changed = createEvent()

function change(next: Partial<Turns>) {
  turns = { ...turns, ...next }
  changed.tell()
}

/** The result withdraws, which also ends its turn. */
export function applyForTurn(candidate: Candidate) {
  change({ candidates: [...turns.candidates, candidate] })
  return () =>
    change({
      candidates: turns.candidates.filter(({ id }) => id !== candidate.id),
      ...(turns.current === candidate.id && { current: null }),
    })
}

export const giveTurn = ({ id, prompt }: Candidate) =>
  change({ current: id, ...(prompt === 'pushQuestion' && { hasAskedForPush: true }) })

function count(covers: 'covers' | 'awaitedCovers') {
  change({ [covers]: turns[covers] + 1 })
  return () => change({ [covers]: turns[covers] - 1 })
}

/** No prompt shows until the result is called. */
export const coverPrompts = () => count('covers')

/** No prompt comes until the result is called. The one that shows stays. */
export const holdPromptsBack = () => count('awaitedCovers')

/** One at a time, and none over or under something that the reader has open. */
export function chooseNext(turns: Turns): Candidate | undefined {
  const { candidates, current, covers, awaitedCovers, hasAskedForPush } = turns
  if (current !== null || covers + awaitedCovers > 0) return undefined
  return PROMPTS.filter((name) => !(hasAskedForPush && name === 'invitation'))
    .map((name) => candidates.find(({ prompt }) => prompt === name))
    .find(Boolean)
}

export const useNextPrompt = () => useSyncExternalStore(changed.listen, () => chooseNext(turns))

export const useHasTurn = (id: string) =>
  useSyncExternalStore(changed.listen, () => turns.covers === 0 && turns.current === id)
