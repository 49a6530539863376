import { useSyncExternalStore } from 'react'
import type { RootState } from '@/data/rootReducer'
import { selectIsIntroductionPending, selectIsVideoShortsHintPending } from '@/data/shorts'
import { createEvent } from '@/lib/createEvent'

/** Hints and questions that appear without an action of the reader, in order of priority. */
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

/**
 * Some prompts wait while a more important prompt may still appear, even on another screen. These functions return
 * whether the prompt still has to wait.
 */
export const WAITS_WHILE: Partial<Record<Prompt, (state: RootState) => boolean>> = {
  shortsSwitch: selectIsIntroductionPending,
  invitation: selectIsVideoShortsHintPending,
}

/** Prompt that waits for its turn. It appears after the reader has stayed on the screen for `delayMs`. */
export type Candidate = { id: string; prompt: Prompt; delayMs: number }

type Turns = {
  candidates: Candidate[]
  /** Id of the candidate whose turn it is. The other candidates wait until this one is removed. */
  current: string | null
  /** Number of open dialogs, sheets and drawers. */
  covers: number
  /** Number of dialogs, sheets and drawers that are still loading. They may open at any moment. */
  awaitedCovers: number
  /**
   * Whether the system has asked for the notification permission since the app started. If the reader has just
   * declined, the app doesn't show its own invitation to allow notifications right after that.
   */
  hasAskedForPush: boolean
}

let turns: Turns = { candidates: [], current: null, covers: 0, awaitedCovers: 0, hasAskedForPush: false }
const changed = createEvent()

function change(next: Partial<Turns>) {
  turns = { ...turns, ...next }
  changed.emit()
}

/** Adds a candidate. Returns a function that removes the candidate and hides its prompt. */
export function enqueuePrompt(candidate: Candidate) {
  change({ candidates: [...turns.candidates, candidate] })
  return () =>
    change({
      candidates: turns.candidates.filter(({ id }) => id !== candidate.id),
      ...(turns.current === candidate.id && { current: null }),
    })
}

export const startTurn = ({ id, prompt }: Candidate) =>
  change({ current: id, ...(prompt === 'pushQuestion' && { hasAskedForPush: true }) })

function count(covers: 'covers' | 'awaitedCovers') {
  change({ [covers]: turns[covers] + 1 })
  return () => change({ [covers]: turns[covers] - 1 })
}

/** Hides all prompts until the returned function is called. */
export const hidePrompts = () => count('covers')

/** Prevents new prompts until the returned function is called. A visible prompt stays. */
export const blockNewPrompts = () => count('awaitedCovers')

/** Chooses the next prompt. Only one is shown at a time, and none while a dialog, sheet or drawer is open. */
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
