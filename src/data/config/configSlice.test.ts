/*
 * Checks that one toggle moves the website, content and image addresses between the build's
 * environment and the public defaults. Both tests use the app's shared store and the object from
 * `selectExtra`, so what one test changes is still there for the next. The first test toggles
 * twice and so ends where it began.
 */
import { defaultRemoteConfig, selectBaseSiteUrl, selectExtra } from '@/config'
import { serveOnly } from '@/platform/flags/fakeFlags'
import { store } from '../store'
import { selectBaseUrl, selectMedia2Url, toggleBackend } from '.'

jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

const served = { baseUrl: 'https://qa.content.test', media2Url: 'https://qa.content.test/images' }

test('switches website, content and images to the public backend and back', () => {
  serveOnly(served)
  Object.assign(selectExtra(), {
    ENVIRONMENT: 'qa',
    associatedDomain: 'www.example.com',
    baseSiteUrl: 'https://qa.www.example.com',
  })
  const addresses = () => [
    selectBaseSiteUrl(),
    selectBaseUrl(store.getState()),
    selectMedia2Url(store.getState()),
  ]
  const inEnvironment = ['https://qa.www.example.com', served.baseUrl, served.media2Url]
  expect(addresses()).toEqual(inEnvironment)

  store.dispatch(toggleBackend())
  expect(addresses()).toEqual([
    'https://www.example.com',
    defaultRemoteConfig.baseUrl,
    defaultRemoteConfig.media2Url,
  ])
  store.dispatch(toggleBackend())
  expect(addresses()).toEqual(inEnvironment)
})

test('a build without a website stays without one', () => {
  selectExtra().baseSiteUrl = undefined
  store.dispatch(toggleBackend())
  expect(selectBaseSiteUrl()).toBeUndefined()
})
