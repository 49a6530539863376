/*
 * Collects the story uuids and slugs named in the alert, Watch and search mocks and looks up each
 * one in the local newsroom, so that a mock pointing to an unknown story fails here.
 */
import { createNewsroom } from '../../local-services/content/newsroom'
import { MOCK_ALERT_RESPONSE } from './server/responses/alertResponses'
import { foundStories } from './server/responses/foundStories'
import { MOCK_WATCH_RESPONSE } from './watch'

it('mock data refers only to stories that exist in the local services', () => {
  const { find } = createNewsroom()
  // The slug must be the last segment of the URL: a trailing slash would give an empty string, and
  // a query would stay attached to the slug.
  const slugOf = (url: string) => url.split('/').pop()!
  const named = [
    ...MOCK_ALERT_RESPONSE.data.flatMap(({ primaryLink }) => (primaryLink ? [slugOf(primaryLink.url)] : [])),
    ...MOCK_WATCH_RESPONSE.teasers.flatMap(({ storyUuid, storyUrl }) => [storyUuid, slugOf(storyUrl)]),
    ...foundStories.flatMap(({ storyUuid, url }) => [storyUuid, slugOf(url)]),
  ]
  // Comparing the leftover ids with an empty list makes a failure print exactly the ids that were
  // not found.
  expect(named.filter((id) => !find(id))).toEqual([])
})
