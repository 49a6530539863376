/*
 * Checks that short colours are expanded and an existing alpha pair is replaced, not extended.
 */
import { transparentize } from './transparentize'

test.each([
  ['#000', 50, '#00000080'],
  ['#1F3F66', 0, '#1F3F6600'],
  ['#1F3F66ff', 100, '#1F3F66ff'],
])('adds an opacity to %s: %d per cent', (color, opacity, expected) => {
  expect(transparentize(color, opacity)).toBe(expected)
})
