import type { SnackBarInstance } from './SnackBar'
import { enqueueSnackBar, snackbarDedupeKey } from './snackBarQueue'

const bar = (message: string): SnackBarInstance => ({ message, closeText: '', prefixLabel: '' })
const named = (queue: SnackBarInstance[]) => queue.map(({ message }) => message).join('')

describe('enqueueSnackBar', () => {
  const add = (queue: string, message: string, isHeadLeaving = false) =>
    named(enqueueSnackBar([...queue].map(bar), bar(message), isHeadLeaving))

  it.each([
    ['the first bar', '', 'A', false, 'A'],
    ['another bar', 'A', 'B', false, 'AB'],
    ['a bar equal to the one on screen', 'A', 'A', false, 'A'],
    ['a bar equal to the one on screen while others wait', 'AB', 'A', false, 'AB'],
    ['a bar equal to the last one waiting', 'ABC', 'C', false, 'ABC'],
    ['a bar equal to one further ahead', 'ABC', 'B', false, 'ABCB'],
    ['a bar equal to the one that leaves', 'A', 'A', true, 'AA'],
    ['a bar equal to the last one waiting while another leaves', 'AB', 'B', true, 'AB'],
  ])('%s', (_case, queue, message, isHeadLeaving, expected) => {
    expect(add(queue, message, isHeadLeaving)).toBe(expected)
  })

  it.each([
    ['nothing on screen', '', {}, 'B'],
    ['a bar that stays, and others', 'AC', {}, 'ABAC'],
    ['a bar that soon leaves by itself', 'AC', { shouldAutoDismiss: true }, 'ABC'],
    ['an equal bar that waits', 'AB', {}, 'ABA'],
    ['an equal bar on screen', 'BA', {}, 'BA'],
  ])('the result of a press, with %s', (_case, queue, look, expected) => {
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
  expect(snackbarDedupeKey({ ...bar('A'), closeText: 'RETRY', shouldAutoDismiss: true })).toBe(keys[0])
})
