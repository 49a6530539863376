import { defaultRemoteConfig, selectBaseSiteUrl, selectExtra } from '@/config'
import { serveOnly } from '@/platform/flags/fakeFlags'
import { configSlice, selectBaseUrl, selectMedia2Url, toggleBackend } from '.'

jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

const served = { baseUrl: 'https://qa.content.test', media2Url: 'https://qa.content.test/images' }

const toggled = (state?: typeof defaultRemoteConfig) => configSlice.reducer(state, toggleBackend())

test('the switch moves site, content and images to the public backend and back', () => {
  serveOnly(served)
  Object.assign(selectExtra(), {
    ENVIRONMENT: 'qa',
    associatedDomain: 'www.example.com',
    baseSiteUrl: 'https://qa.www.example.com',
  })
  const addresses = (config: typeof defaultRemoteConfig) => [
    selectBaseSiteUrl(),
    selectBaseUrl({ '@config': config }),
    selectMedia2Url({ '@config': config }),
  ]
  const inEnvironment = ['https://qa.www.example.com', served.baseUrl, served.media2Url]
  expect(addresses(defaultRemoteConfig)).toEqual(inEnvironment)

  const once = toggled()
  expect(addresses(once)).toEqual([
    'https://www.example.com',
    defaultRemoteConfig.baseUrl,
    defaultRemoteConfig.media2Url,
  ])
  expect(addresses(toggled(once))).toEqual(inEnvironment)
})

test('a build without a site gets none', () => {
  selectExtra().baseSiteUrl = undefined
  toggled()
  expect(selectBaseSiteUrl()).toBeUndefined()
})
