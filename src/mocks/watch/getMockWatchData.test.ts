/*
 * Sends the app's configured Watch sections through the mock page and the real mapper, then checks
 * paging on the mock page alone.
 */
import { selectWatchSections } from '@/config'
import { isLiveSection } from '@/data/watch'
import { mapWatchResponseToModel } from '@/data/watch/watchMapper'
import { getMockWatchData } from '.'

jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

it.each([
  ['Live', 1, 0],
  ['Weather', 1, 18],
  ['Featured', 2, 18],
  ['Local', 0, 18],
])('%s shows %i featured videos and %i others', (name, featuredCount, teaserCount) => {
  // A section that is missing from the configuration makes this destructuring throw, so the test
  // fails here and not at the counts.
  const { featuredType, videoType, pageSize } = selectWatchSections().find(
    (section) => section.name === name,
  )!
  const page = getMockWatchData({ featuredType, pageSize, offset: 0, featuredOnly: isLiveSection(name) })
  const { featured, teasers } = mapWatchResponseToModel(
    page,
    videoType,
    name,
    name,
    'https://images.test',
    390,
  )
  expect([featured.length, teasers.length]).toEqual([featuredCount, teaserCount])
})

// There are 18 teasers, so a page of 18 from offset 10 has 8 left. The featured videos are not
// paged and stay at 3.
it.each([
  [10, 8],
  [18, 0],
])('from offset %i, there are %i videos', (offset, teaserCount) => {
  expect(getMockWatchData({ offset, pageSize: 18, featuredOnly: false })).toMatchObject({
    featuredCount: 3,
    teaserCount,
  })
})
