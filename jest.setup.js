// Browser APIs that jsdom lacks.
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

// On a busy machine, `waitFor` can need more than its default limit of one second.
require('@testing-library/dom').configure({ asyncUtilTimeout: 20_000 })

// Icons render nothing until their font counts as loaded.
jest.mock('expo-font', () => ({
  ...jest.requireActual('expo-font'),
  isLoaded: () => true,
  loadAsync: async () => {},
}))

// Provides the manifest from `app.config.ts`. That file loads `tsx` to compile TypeScript. Mock `tsx`, because Jest
// compiles all files itself.
jest.mock('tsx/cjs', () => ({}))
require('expo-constants').default.__rawManifest_TEST = require('./app.config').default
