/*
 * Checks which nested routes the paths of the site lead to. The configuration goes straight to
 * `getStateFromPath`, so `enabled: false` does not matter here.
 */
import { getStateFromPath, type NavigationState, type PartialState } from '@react-navigation/native'
import { linking } from './linking'

/** Route names from the root to the visible screen. */
function shown(state?: PartialState<NavigationState>): string[] {
  // The last route is the visible one, because an initial route can precede it: `/watch` puts
  // Newsfeed before Watch inside Main.
  const route = state?.routes.at(-1)
  return route ? [route.name, ...shown(route.state)] : []
}

test.each([
  ['/', ['Main', 'Newsfeed', 'Top Stories']],
  ['/news', ['Main', 'Newsfeed', 'Top Stories']],
  ['/sports', ['Main', 'Newsfeed', 'Sports']],
  ['/news/sports', ['Main', 'Newsfeed', 'Sports']],
  ['/watch', ['Main', 'Watch']],
  ['/live', ['Main', 'Watch']],
  ['/weather', ['Main', 'Weather']],
  ['/news/weather', ['Main', 'Weather']],
  ['/news/traffic', ['Traffic Map']],
  ['/weather/traffic', ['Traffic Map']],
  ['/weather/radar', ['Weather Map']],
])('%s is the path of %j', (path, names) => {
  expect(shown(getStateFromPath(path, linking.config))).toEqual(names)
})
