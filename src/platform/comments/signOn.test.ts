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
        logout: jest.fn(),
      },
    },
  },
}))

test('the next reader is signed on only once the last one is signed out', async () => {
  NativeModules.OpenWebSdkModule = {}
  const { SpotIMAPI } = jest.requireActual<typeof Comments>('./index.ts')
  await SpotIMAPI.init('station')
  const { logout, startSSO } = jest.mocked(OpenWeb.manager.authentication)
  logout.mockRejectedValueOnce(new Error('No network'))
  await expect(SpotIMAPI.logout()).rejects.toThrow('No network')

  let answer = () => {}
  logout.mockReturnValueOnce(new Promise((end) => (answer = end)))
  const signOn = SpotIMAPI.startSSO()
  await new Promise((pass) => setTimeout(pass, 50))
  expect(logout).toHaveBeenCalledTimes(2)
  expect(startSSO).not.toHaveBeenCalled()
  answer()
  expect(await signOn).toEqual({ code_a: 'code-a' })
  await SpotIMAPI.startSSO()
  expect(logout).toHaveBeenCalledTimes(2)
})
