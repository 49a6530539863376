// What a browser has and jsdom lacks.
require('whatwg-fetch')
window.matchMedia ??= (query) => ({
  matches: false,
  media: query,
  addEventListener() {},
  removeEventListener() {},
  addListener() {},
  removeListener() {},
})
class Observer {
  observe() {}
  unobserve() {}
  disconnect() {}
}
window.ResizeObserver ??= Observer
window.IntersectionObserver ??= Observer

// The icon sets draw nothing until their font counts as loaded.
jest.mock('expo-font', () => ({
  ...jest.requireActual('expo-font'),
  isLoaded: () => true,
  loadAsync: async () => {},
}))

// The build's manifest. Jest reads TypeScript by itself, so the config needs no loader.
jest.mock('tsx/cjs', () => ({}))
require('expo-constants').default.__rawManifest_TEST = require('./app.config').default
