/*
 * Runs the link handling against a simulated platform and records the URLs that reach the handler
 * passed to `connectDeepLinks`. A link travels from a mocked start-up source or a simulated event,
 * through `openIncomingLink`, to that handler. Both tests share one store and one pending link,
 * and the first must run first: it expects notifications to be uninitialized at its start and
 * leaves them initialized.
 */
import { setInitializedNotifications } from '@/data/notifications'
import { store } from '@/data/store'
import { connectDeepLinks } from '@/navigation'
import { incomingUrl } from '@/platform/incomingUrl'
import { simulator } from '@/platform/simulator.web'
import { homeScreenWidget } from '@/platform/widget'
import { handlePN, listenToIncomingLinks, openIncomingLink } from './incomingLinks'

const site = 'https://www.example.com'
const settled = () => new Promise((resolve) => setTimeout(resolve))

test('the latest link waits until the app is ready; after that, each link opens immediately', async () => {
  const opened: string[] = []
  connectDeepLinks(async (url) => void opened.push(url))
  jest.spyOn(homeScreenWidget, 'getInitialUrl').mockResolvedValue(`${site}/rain?widget=1&source=widget`)
  jest.spyOn(incomingUrl, 'getLaunchUrl').mockResolvedValue(`${site}/rain?widget=1&source=widget`)

  const stop = listenToIncomingLinks()
  await settled()
  expect(opened).toEqual([])
  store.dispatch(setInitializedNotifications(true))
  // The store change alone opens nothing; this call opens the pending link and clears it, so the
  // repeated call finds nothing to open.
  handlePN(null, true)
  handlePN(null, true)
  expect(opened).toEqual([`${site}/rain?source=widget`])

  simulator.send('url', `${site}/weather/radar`)
  simulator.send('widgetTapped', `${site}/wind`)
  // Nothing opens yet. The link is fetched when the app becomes active, and without its only
  // parameter the "?" goes too.
  simulator.send('widgetTappedInBackground', `${site}/snow?widget=1`)
  simulator.send('appState', 'background')
  simulator.send('appState', 'active')
  await settled()
  expect(opened.slice(1)).toEqual([`${site}/weather/radar`, `${site}/wind`, `${site}/snow`])

  // Android has closed the app's window, and a link opens a new one.
  stop()
  jest.mocked(homeScreenWidget.getInitialUrl).mockResolvedValue(null)
  jest.mocked(incomingUrl.getLaunchUrl).mockResolvedValue(`${site}/hail`)
  // No listener is left, so only `getLaunchUrl` can deliver this link.
  simulator.send('url', `${site}/hail`)
  listenToIncomingLinks()
  await settled()
  expect(opened.slice(4)).toEqual([`${site}/hail`])
})

test('a widget tap that is reported both with and without the widget parameter opens once', () => {
  const opened: string[] = []
  connectDeepLinks(async (url) => void opened.push(url))
  store.dispatch(setInitializedNotifications(true))
  openIncomingLink('/fog?a=1&widget=1&title=Fog+%26+rain')
  // Cutting "widget=1&" out of the text leaves "+" and "%26" as they were, so both URLs are
  // identical and the second is ignored.
  openIncomingLink('/fog?a=1&title=Fog+%26+rain')
  expect(opened).toEqual(['/fog?a=1&title=Fog+%26+rain'])
})
