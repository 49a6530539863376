/*
 * Checks that the reader id comes out of a token with exactly three parts, and that malformed
 * tokens give undefined instead of throwing.
 */
import { readIdToken } from './idToken'

/**
 * Encodes claims as the middle part of a token. The parts `h` and `s` around it are never decoded,
 * so they need not be valid.
 */
const payload = (claims: unknown) => Buffer.from(JSON.stringify(claims)).toString('base64url')

it.each([
  ['a valid token', `h.${payload({ sub: 'auth0|1' })}.s`, 'auth0|1'],
  ['characters of the URL-safe alphabet', `h.${payload({ sub: 'ł?>~ü|ÿ' })}.s`, 'ł?>~ü|ÿ'],
  ['a payload without a reader id', `h.${payload({ email: 'a@b.example' })}.s`, undefined],
  ['two parts', `h.${payload({ sub: 'auth0|1' })}`, undefined],
  ['four parts', `h.${payload({ sub: 'auth0|1' })}.s.x`, undefined],
  ['a payload that is not JSON', `h.${Buffer.from('sub').toString('base64url')}.s`, undefined],
  ['a payload that is not an object', `h.${payload(null)}.s`, undefined],
  ['a payload that is not Base64', 'h.%%%.s', undefined],
  ['no token', undefined, undefined],
])('reads the reader id from an ID token: %s', (_, token, sub) => {
  expect(readIdToken(token)?.sub).toBe(sub)
})
