/*
 * Checks the order of the queue after a bar is added, and which bars count as equal. A queue is
 * written as a string with one letter for each bar, the first being on the screen. `bar` turns a
 * letter into a bar, and `named` turns the resulting queue back into a string.
 */
import type { SnackBarInstance } from './SnackBar'
import { enqueueSnackBar, snackbarDedupeKey } from './snackBarQueue'

const bar = (message: string): SnackBarInstance => ({ message, closeText: '', prefixLabel: '' })
const named = (queue: SnackBarInstance[]) => queue.map(({ message }) => message).join('')

describe('enqueueSnackBar', () => {
  // With `isHeadLeaving`, adding A to A gives AA, since a leaving bar no longer counts as being on
  // the screen.
  const add = (queue: string, message: string, isHeadLeaving = false) =>
    named(enqueueSnackBar([...queue].map(bar), bar(message), isHeadLeaving))

  it.each([
    ['shows the first bar', '', 'A', false, 'A'],
    ['adds another bar at the end', 'A', 'B', false, 'AB'],
    ['replaces an equal bar on the screen', 'A', 'A', false, 'A'],
    ['replaces an equal bar on the screen while others wait', 'AB', 'A', false, 'AB'],
    ['replaces an equal bar at the end of the queue', 'ABC', 'C', false, 'ABC'],
    ['adds a bar again if an equal one is in the middle of the queue', 'ABC', 'B', false, 'ABCB'],
    ['adds a bar again if an equal one is leaving the screen', 'A', 'A', true, 'AA'],
    [
      'replaces an equal bar at the end of the queue while another is leaving the screen',
      'AB',
      'B',
      true,
      'AB',
    ],
  ])('%s', (_case, queue, message, isHeadLeaving, expected) => {
    expect(add(queue, message, isHeadLeaving)).toBe(expected)
  })

  it.each([
    ['is shown immediately if the screen has no bar', '', {}, 'B'],
    ['comes next, and the visible bar returns after it', 'AC', {}, 'ABAC'],
    [
      'comes next, and a visible bar that closes by itself does not return',
      'AC',
      { shouldAutoDismiss: true },
      'ABC',
    ],
    ['replaces an equal bar that is waiting', 'AB', {}, 'ABA'],
    ['replaces an equal bar on the screen', 'BA', {}, 'BA'],
  ])('the result of a press %s', (_case, queue, look, expected) => {
    // `look` applies to the bars already in the queue. For AC without a look, the visible A stays
    // first until it has slid out, B follows, and A returns before C: ABAC. With
    // `shouldAutoDismiss`, A isn't queued again: ABC.
    const bars = [...queue].map((message) => ({ ...bar(message), ...look }))
    expect(named(enqueueSnackBar(bars, { ...bar('B'), isActionResult: true }, false))).toBe(expected)
  })
})

test('bars that look different have different keys, and the close button does not matter', () => {
  const looks: Partial<SnackBarInstance>[] = [
    {},
    { isSuccessMessage: true },
    { prefixLabel: 'ERROR' },
    { visualVariant: 'signInFailure' },
    { message: 'B' },
  ]
  const keys = looks.map((look) => snackbarDedupeKey({ ...bar('A'), ...look }))
  expect(new Set(keys).size).toBe(looks.length)
  // `keys[0]` belongs to the bare A, so neither the button's label nor `shouldAutoDismiss` is part
  // of the key.
  expect(snackbarDedupeKey({ ...bar('A'), closeText: 'RETRY', shouldAutoDismiss: true })).toBe(keys[0])
})
