/*
 * Checks the edges: rounding down, over an hour, below zero and unknown times.
 */
import { toTimeString } from './narrationTexts'

test.each([
  [0, '0:00'],
  [9.99, '0:09'],
  [59.9, '0:59'],
  [60, '1:00'],
  [3725, '62:05'],
  [-5, '0:00'],
  [NaN, ''],
  [Infinity, ''],
])('formats %p seconds as %p', (seconds, text) => expect(toTimeString(seconds)).toBe(text))
