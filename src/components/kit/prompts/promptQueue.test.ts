/*
 * Passes complete states to `chooseNext`, so the cases neither read nor change the module's own
 * queue.
 */
import { chooseNext, type Candidate } from './promptQueue'

const candidate = (prompt: Candidate['prompt']): Candidate => ({ id: prompt, prompt, delayMs: 0 })
/**
 * `pushQuestion` stands last here but has the highest priority, so picking by queue order would
 * fail the first case.
 */
const candidates = [candidate('invitation'), candidate('listen'), candidate('pushQuestion')]

it.each([
  ['the most important prompt is shown first', {}, 'pushQuestion'],
  ['no other prompt is shown while one is visible', { current: 'invitation' }, undefined],
  ['no prompt is shown while a sheet is open', { covers: 1 }, undefined],
  ['no prompt is shown while a sheet may open', { awaitedCovers: 1 }, undefined],
  [
    'the invitation is not shown after the system has asked for the notification permission',
    { candidates: [candidate('invitation')], hasAskedForPush: true },
    undefined,
  ],
  ['nothing is shown if no prompt is waiting', { candidates: [] }, undefined],
])('%s', (_, state, next) => {
  // Each case overrides only the fields it names. The rest stay idle, so nothing else can hold a
  // prompt back.
  const idle = { candidates, current: null, covers: 0, awaitedCovers: 0, hasAskedForPush: false }
  expect(chooseNext({ ...idle, ...state })?.prompt).toBe(next)
})
