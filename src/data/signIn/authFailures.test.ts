/*
 * Checks which failures count as a cancellation by the reader, and which message
 * `serializeAuth0Failure` makes of them. The cases cover error objects, plain objects, strings and
 * empty values, in different letter cases.
 */
import { isAuthLoginUserCancellation, serializeAuth0Failure } from './authFailures'

const coded = (message: string, code: unknown) => Object.assign(new Error(message), { code })
const circular: Record<string, unknown> = {}
// `JSON.stringify` throws on an object that contains itself, so this one reaches the fallback to
// `String`, which gives "[object Object]".
circular.self = circular

test.each([
  [coded('', 'err_request_canceled'), true],
  [{ error: 'access_denied' }, true],
  [{ error_description: 'The User Closed The Browser' }, true],
  ['USER CLOSED THE BROWSER', true],
  [new Error('Auth0 authorize call failed: no a0.session.user_cancelled'), true],
  [new Error('Network request failed'), false],
  [{ code: 12 }, false],
  [circular, false],
  [null, false],
  [undefined, false],
])('%p: cancelled by the reader? %s', (error, isCancelled) => {
  expect(isAuthLoginUserCancellation(error)).toBe(isCancelled)
})

test('the message of a failure contains its code only if the code is a string', () => {
  expect(serializeAuth0Failure(coded('Refused', 'invalid_grant'))).toBe('Refused invalid_grant')
  expect(serializeAuth0Failure(coded('Refused', 12))).toBe('Refused')
  expect(serializeAuth0Failure(circular)).toBe('[object Object]')
})
