/*
 * Checks merging by key and by index, where null replaces a value and undefined keeps it.
 */
import { deepMerge } from './deepMerge'

it.each([
  [{ a: 1, b: { c: 2, d: 3 } }, { b: { c: 4 } }, { a: 1, b: { c: 4, d: 3 } }],
  [{ a: [1, { b: 2 }, 3] }, { a: [5, { c: 6 }] }, { a: [5, { b: 2, c: 6 }, 3] }],
  [{ a: [1] }, { a: [1, 2] }, { a: [1, 2] }],
  [
    { a: { b: 1 }, c: 2 },
    { a: null, c: undefined },
    { a: null, c: 2 },
  ],
  [{ a: null }, { a: { b: 1 } }, { a: { b: 1 } }],
  [{ a: 1 }, undefined, { a: 1 }],
])('merges %j and %j into %j', (base, over, merged) => {
  // Kept as text, because a second reference to `base` would change along with it and hide a
  // modification.
  const before = JSON.stringify(base)
  expect(deepMerge<unknown>(base, over)).toEqual(merged)
  expect(JSON.stringify(base)).toBe(before)
})
