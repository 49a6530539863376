import { readIdToken } from './idToken'

const payload = (claims: unknown) => Buffer.from(JSON.stringify(claims)).toString('base64url')

it.each([
  ['a plain reader', `h.${payload({ sub: 'auth0|1' })}.s`, 'auth0|1'],
  ['characters of the URL-safe alphabet', `h.${payload({ sub: 'ł?>~ü|ÿ' })}.s`, 'ł?>~ü|ÿ'],
  ['no reader', `h.${payload({ email: 'a@b.example' })}.s`, undefined],
  ['two parts', `h.${payload({ sub: 'auth0|1' })}`, undefined],
  ['four parts', `h.${payload({ sub: 'auth0|1' })}.s.x`, undefined],
  ['no JSON', `h.${Buffer.from('sub').toString('base64url')}.s`, undefined],
  ['no record', `h.${payload(null)}.s`, undefined],
  ['no Base64', 'h.%%%.s', undefined],
  ['no token', undefined, undefined],
])('reads the reader id from an ID token: %s', (_, token, sub) => {
  expect(readIdToken(token)?.sub).toBe(sub)
})
