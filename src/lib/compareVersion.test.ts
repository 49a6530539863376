/*
 * Checks that parts compare as numbers, so 1.10.0 comes after 1.9.0, that missing parts count as
 * 0, and that malformed versions throw.
 */
import { compareVersion } from './compareVersion'

it.each([
  ['1.2.3', '1.2.3', 0],
  ['1.2', '1.2.0', 0],
  ['1.9.0', '1.10.0', -1],
  ['2.0', '1.99.99', 1],
])('compares %s with %s: %i', (first, second, order) => {
  expect(compareVersion(first, second)).toBe(order)
})

it.each(['', 'latest', '1..2', '1.x'])('rejects the invalid version "%s"', (text) => {
  expect(() => compareVersion('1.0.0', text)).toThrow('Not a version')
})
