/*
 * Tests which links close the drawer of urgent alerts, and what a press on a general alert's card
 * opens and logs. The card runs with the app's store. Opened links end up in a mock, and analytics
 * events are read from the simulator's lists, both of which are reset before each test of the
 * card.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react'
import { Provider } from 'react-redux'
import { selectBaseSiteUrl } from '@/config'
import { mapAlertsResponseToModel, type RemoteAlert } from '@/data/alerts'
import { store } from '@/data/store'
import { connectDeepLinks } from '@/navigation'
import { simulator } from '@/platform/simulator.web'
import { GeneralAlertCard } from './GeneralAlertCard'
import { shouldCloseAlertsDrawer } from './shouldCloseAlertsDrawer'

const site = selectBaseSiteUrl() ?? ''

// `/watch` counts together with the pages below it, but `/weather` only by itself or with a query.
// The last row has a host that merely begins with the site's address, so a plain prefix check
// would wrongly accept it.
it.each([
  ['/watch', true],
  ['/WATCH/shows/tonight', true],
  [`${site}/live/`, true],
  ['/weather', true],
  ['/news/weather/', true],
  ['/weather?zip=98199', true],
  ['/news/weather?zip=98199', false],
  ['/weather/radar', false],
  ['/news/watch', false],
  ['https://other.example/watch', false],
  [`${site}.other.example/watch`, false],
])('a link to %s closes the drawer of urgent alerts: %s', (link, expected) => {
  expect(shouldCloseAlertsDrawer(link)).toBe(expected)
})

describe('the card of a general alert', () => {
  const opened = jest.fn()
  // Registered once for the whole block. `mockClear` resets only the recorded calls, so the
  // connection stays intact between tests.
  connectDeepLinks(async (link) => opened(link))

  // Sends the raw item through the app's own mapping, so the card gets an alert of the same form
  // as in the app.
  const show = (item: RemoteAlert) =>
    render(
      <Provider store={store}>
        <GeneralAlertCard alertData={mapAlertsResponseToModel([item], site, 'default.png')[0]!} />
      </Provider>,
    )
  const press = (part: string) => fireEvent.click(screen.getByTestId(`general-alert-${part}-pressable`))
  // The event may arrive after the press has returned. Until then `click` is undefined and the
  // expectation throws, which makes `waitFor` try again.
  const logged = () =>
    waitFor(() => {
      const [click] = simulator.lists.analytics as { event: string; params: Record<string, string> }[]
      expect(click).toMatchObject({
        event: 'alert_link_click',
        params: { click_section: 'classic', station: 'KPAL' },
      })
      return click!.params
    })

  // With a fresh list, the first event that `logged` reads belongs to the current test.
  beforeEach(() => {
    opened.mockClear()
    simulator.lists = { analytics: [] }
  })

  it.each(['image', 'title'])('opens the alert when its %s is pressed', async (part) => {
    // Each test needs its own link: the app would ignore a second tap on the same link as part of a double tap.
    const url = `/news/buses-${part}`
    show({ headline: 'Late buses', summary: 'Two hours late.', primaryLink: { url } })
    press(part)
    expect(opened).toHaveBeenCalledWith(site + url)
    expect(await logged()).toMatchObject({ content_name: 'General Alert', content_text: 'Two hours late.' })
  })

  // Unlike the primary link, which is expected with the site in front, this link reaches the
  // opener as a bare path.
  it('opens the first secondary link unchanged', async () => {
    show({
      headline: 'Late buses',
      secondaryLinks: [
        { text: 'All closings', url: '/closings' },
        { text: 'Routes', url: '/routes' },
      ],
    })
    press('secondary-link')
    expect(opened).toHaveBeenCalledWith('/closings')
    expect(await logged()).toMatchObject({
      content_name: 'General Alert Secondary',
      content_text: 'All closings',
      content_url: '/closings',
    })
  })
})
