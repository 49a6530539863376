import { chooseNext, type Candidate } from './promptQueue'

const candidate = (prompt: Candidate['prompt']): Candidate => ({ id: prompt, prompt, delayMs: 0 })
const candidates = [candidate('invitation'), candidate('listen'), candidate('pushQuestion')]

it.each([
  ['the most important goes first', {}, 'pushQuestion'],
  ['whoever has the turn keeps it', { current: 'invitation' }, undefined],
  ['an open sheet holds all back', { covers: 1 }, undefined],
  ['so does one that may open', { awaitedCovers: 1 }, undefined],
  [
    'whom the system has just asked is not invited too',
    { candidates: [candidate('invitation')], hasAskedForPush: true },
    undefined,
  ],
  ['nobody has anything to say', { candidates: [] }, undefined],
])('%s', (_, state, next) => {
  const idle = { candidates, current: null, covers: 0, awaitedCovers: 0, hasAskedForPush: false }
  expect(chooseNext({ ...idle, ...state })?.prompt).toBe(next)
})
