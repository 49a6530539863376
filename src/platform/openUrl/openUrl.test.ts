/*
 * Tests two implementations of `openUrl`: the one that records opened URLs in the simulator, and
 * the Android one, which chooses between a browser and the system. The Android tests mock the
 * browser module and `Linking`, then check which of the two got the URL.
 */
import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser'
import { Linking } from 'react-native'
import type * as OnPhone from '.'
import { openUrl } from '.'
import { simulator } from '../simulator.web'

jest.mock('expo-web-browser')
/**
 * The full file name selects the Android implementation, while the import of `.` gets the browser
 * one.
 */
const onPhone = jest.requireActual<typeof OnPhone>('./index.ts')

// The URL parser trims outer spaces, drops line breaks and lowercases the scheme, so the second
// and third URLs are `javascript:` too. The last two throw because they are not absolute.
test.each([
  'javascript:alert(1)',
  ' JavaScript:alert(1)',
  'java\nscript:alert(1)',
  'data:text/html,<script>alert(1)</script>',
  'blob:https://www.example.com/1',
  'file:///etc/hosts',
  '/news/local',
  '',
])('refuses to open %j', async (url) => {
  await expect(openUrl(url)).rejects.toThrow()
  // The URL must be checked before it is recorded.
  expect(simulator.lists.openedUrls).toBeUndefined()
})

test('removes spaces around a URL', async () => {
  jest.spyOn(window, 'open').mockReturnValue(null)
  const openBySystem = jest.spyOn(Linking, 'openURL').mockReset()
  await openUrl(' tel:5550100\n')
  await onPhone.openUrl(' tel:5550100\n')
  expect(simulator.lists.openedUrls).toEqual(['tel:5550100'])
  expect(openBySystem.mock.calls).toEqual([['tel:5550100']])
})

const PAGE = 'https://www.example.com/contests'

test.each([
  [
    "in the reader's preferred browser",
    { preferredBrowserPackage: 'browser', browserPackages: [] },
    'opened',
    true,
  ],
  ['in any browser if none is preferred', { browserPackages: ['browser'] }, 'opened', true],
  ['through the system if no browser is found', { browserPackages: [] }, 'opened', false],
  ['through the system if the browsers cannot be listed', undefined, 'opened', false],
  ['through the system if the browser fails to open', { browserPackages: ['browser'] }, undefined, false],
])('on Android, opens a page of the station %s', async (_, browsers, opened, isNamed) => {
  // A missing value stands for a failing call. The throw is inside an async function, so the mock
  // returns a rejected promise.
  const answer = async (found: unknown) => {
    if (!found) throw new Error('No activity')
    return found as never
  }
  jest.mocked(getCustomTabsSupportingBrowsersAsync).mockImplementation(() => answer(browsers))
  jest.mocked(openBrowserAsync).mockImplementation(() => answer(opened))
  const openBySystem = jest.spyOn(Linking, 'openURL').mockReset()
  await onPhone.openUrl(PAGE)
  // `isNamed` means that a browser package was found and opened the page, so the system must not
  // open it a second time.
  expect(openBySystem.mock.calls).toEqual(isNamed ? [] : [[PAGE]])
})
