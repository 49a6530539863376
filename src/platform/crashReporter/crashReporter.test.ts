/*
 * Checks what the phone's crash reporter hands to Crashlytics: the status of a failed request
 * without its body, and messages without account ids. It also checks that a reporter that can't
 * start doesn't make the app throw.
 */
import { getCrashlytics, recordError } from '@react-native-firebase/crashlytics'
import { ERRORS } from '@/lib/errors'
import type * as CrashReporting from '.'

jest.mock('@react-native-firebase/crashlytics', () => ({
  getCrashlytics: jest.fn(),
  recordError: jest.fn(),
  log: jest.fn(),
}))

const onPhone = jest.requireActual<typeof CrashReporting>('./index.ts')
/**
 * The error is the second argument of `recordError`, after the Crashlytics instance.
 */
const reported = () => jest.mocked(recordError).mock.lastCall![1].message

// A reset also removes the implementation that throws, which clearing the calls would leave in
// place.
beforeEach(() => void jest.mocked(getCrashlytics).mockReset())

it.each([
  [{ status: 403, data: { email: 'robin@reader.example' } }, 'Request failed: 403'],
  [
    {
      status: 'PARSING_ERROR',
      originalStatus: 200,
      data: '<html>secret',
      error: "'<html>secret' is no JSON",
    },
    'Request failed: PARSING_ERROR, status 200',
  ],
  [new TypeError('No such field'), 'No such field'],
  ['In words', 'In words'],
  [
    new Error('No answer from https://profile.example.com/delete/auth0%7C5f0d?now'),
    'No answer from https://profile.example.com/delete/(account)?now',
  ],
])('reports %j without the response body and the account id', (caught, message) => {
  onPhone.reportError(caught, ERRORS.ALERT_FETCH)
  expect(reported()).toBe(message)
})

// `getCrashlytics` has to be called inside the reporter's own `try`, or its error would reach the
// caller.
it('does not throw in a build without crash reporting', () => {
  jest.mocked(getCrashlytics).mockImplementation(() => {
    throw new Error('No app has been created')
  })
  expect(() => {
    onPhone.crashReporter().log('line')
    onPhone.reportError(new Error('any'), ERRORS.APP_LEVEL)
  }).not.toThrow()
})
