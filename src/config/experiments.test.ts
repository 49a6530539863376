/*
 * Follows an installation's group from the random draw through storage to later reads. Fake flags
 * supply the experiment, and a spy on Math.random fixes each draw and counts them.
 */
import { LocalStorageWrapper } from '@/platform/keyValueStore'
import { serveOnly } from '@/platform/flags/fakeFlags'
import { getExperimentValue, getGroupValue, setExperimentValue } from './experiments'

jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

const NAME = 'cancelButtonColor'
const draw = jest.spyOn(Math, 'random')

// Each test starts without a stored group, and the default draw of 0 selects the first group. The
// reset also drops one-time draws that an earlier test left unused.
beforeEach(async () => {
  serveOnly()
  draw.mockReset().mockReturnValue(0)
  await LocalStorageWrapper.remove(`experiment_${NAME}`)
})

// The draw is scaled to 100 and must be below a group's running sum. So 32.9 still falls into the
// first group, while exactly 33 already belongs to the second.
test.each([
  [0.329, 'red', 'group-a'],
  [0.33, 'green', 'group-b'],
  [0.66, 'blue', 'group-c'],
])('the random number %p selects %p, and the installation keeps its group', async (random, value, group) => {
  draw.mockReturnValueOnce(random)
  expect(await getGroupValue(NAME)).toBe(value)
  expect(await getExperimentValue(NAME)).toBe(group)
  expect(await getGroupValue(NAME)).toBe(value)
  expect(draw).toHaveBeenCalledTimes(1)
})

test('a random number above the sum of the percentages selects the last group', async () => {
  const groups = [
    { name: 'a', percentage: 50, value: 1 },
    { name: 'b', percentage: 40, value: 2 },
  ]
  serveOnly({ experimentConfig: { isExperimentRunning: true, name: NAME, groups } })
  // 95 is above both running sums, 50 and 90, so the search finds nothing and the last group is
  // taken.
  draw.mockReturnValue(0.95)
  expect(await getGroupValue(NAME)).toBe(2)
})

test('concurrent calls return the same group', async () => {
  // If the second call made its own draw, 0.5 would give it green.
  draw.mockReturnValueOnce(0.1).mockReturnValueOnce(0.5)
  expect(await Promise.all([getGroupValue(NAME), getGroupValue(NAME)])).toEqual(['red', 'red'])
})

test('a stored group is kept while the experiment contains it', async () => {
  await setExperimentValue(NAME, 'group-c')
  expect(await getGroupValue(NAME)).toBe('blue')
  // A stored name that matches no group leads to a new draw, which overwrites it.
  await setExperimentValue(NAME, 'group-gone')
  expect(await getGroupValue(NAME)).toBe('red')
  expect(await getExperimentValue(NAME)).toBe('group-a')
})

test.each([
  [
    'is not running',
    { isExperimentRunning: false, name: NAME, groups: [{ name: 'a', percentage: 100, value: 1 }] },
  ],
  [
    'is another one',
    { isExperimentRunning: true, name: 'x', groups: [{ name: 'a', percentage: 100, value: 1 }] },
  ],
  ['has no groups', { isExperimentRunning: true, name: NAME }],
])('an experiment that %s assigns no group', async (_, experimentConfig) => {
  serveOnly({ experimentConfig })
  expect(await getGroupValue(NAME)).toBeUndefined()
  expect(await getExperimentValue(NAME)).toBeUndefined()
})
