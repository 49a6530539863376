/*
 * Checks the order in which the phone's comment service passes sign-ons and sign-outs to the SDK,
 * which is replaced by mocks. The tests share one service that is started once, so a sign-out left
 * open by one test would carry over into the next.
 */
import { waitFor } from '@testing-library/react'
import { NativeModules } from 'react-native'
import { OpenWeb } from 'react-native-openweb-sdk'
import type * as Comments from '.'

jest.mock('react-native-openweb-sdk', () => ({
  OpenWeb: {
    manager: {
      setSpotId: jest.fn(),
      authentication: {
        onDisplayAuthenticationFlow: jest.fn(),
        onRenewSSO: jest.fn(),
        startSSO: jest.fn(async () => 'code-a'),
        completeSSO: jest.fn(),
        logout: jest.fn(async () => {}),
        getUserStatus: jest.fn(async () => ({ type: 'ssoLoggedIn' })),
      },
    },
  },
}))

/**
 * The explicit file name picks the phone's implementation instead of the one for browsers.
 */
const { SpotIMAPI } = jest.requireActual<typeof Comments>('./index.ts')
const { logout, getUserStatus, startSSO, completeSSO } = jest.mocked(OpenWeb.manager.authentication)

beforeAll(() => {
  // `startSdk` throws if this native module is absent, so it has to be set before `init`.
  NativeModules.OpenWebSdkModule = {}
  return SpotIMAPI.init('station')
})
// Clears the recorded calls but keeps the mocks' default answers.
beforeEach(() => jest.clearAllMocks())

test('signs the next reader on only after the previous reader is signed out', async () => {
  // This sign-out fails, so the next `startSSO` has to repeat it first: that is the second call of
  // `logout` below.
  logout.mockRejectedValueOnce(new Error('No network'))
  await expect(SpotIMAPI.logout()).rejects.toThrow('No network')

  let answer = () => {}
  logout.mockReturnValueOnce(new Promise((end) => (answer = end)))
  const signOn = SpotIMAPI.startSSO()
  await waitFor(() => expect(logout).toHaveBeenCalledTimes(2))
  // Lets waiting promise callbacks run; a sign-on that didn't wait for the sign-out would have
  // started by then.
  await new Promise((pass) => setTimeout(pass))
  expect(startSSO).not.toHaveBeenCalled()
  answer()
  expect(await signOn).toEqual({ code_a: 'code-a' })
  await SpotIMAPI.startSSO()
  // Still two calls: the repeated sign-out succeeded, so this sign-on needs no other.
  expect(logout).toHaveBeenCalledTimes(2)
})

test('signs out after a sign-on that was still pending', async () => {
  await Promise.all([SpotIMAPI.startSSO(), SpotIMAPI.completeSSO('code-b'), SpotIMAPI.logout()])
  // Jest numbers the calls of all mocks in one sequence, so the numbers of two mocks can be
  // compared.
  const [signedOnAt] = completeSSO.mock.invocationCallOrder
  expect(logout.mock.invocationCallOrder.at(-1)).toBeGreaterThan(signedOnAt!)
})

test('allows a sign-on after a sign-out was refused because nobody was signed on', async () => {
  logout.mockRejectedValueOnce(new Error('Nobody is signed on'))
  // The status "guest" shows that nobody is signed on, so the refused sign-out counts as done and
  // `startSSO` doesn't repeat it.
  getUserStatus.mockResolvedValueOnce({ type: 'guest' })
  await SpotIMAPI.logout()
  expect(await SpotIMAPI.startSSO()).toEqual({ code_a: 'code-a' })
  expect(logout).toHaveBeenCalledTimes(1)
})
