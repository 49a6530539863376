/*
 * Checks how many screen views a visit logs and which city they name. The analytics call is
 * replaced by a spy, so the events can be read from its calls.
 */
import { render } from '@testing-library/react'
import { getAnalytics4 } from '@/services/analytics'
import { VisitReport } from './VisitReport'

const logEvent = jest.spyOn(getAnalytics4(), 'logEvent').mockResolvedValue()
// Clears the recorded calls but keeps the mocked result.
beforeEach(() => logEvent.mockClear())

/**
 * The fetch stays pending, so just the city or the unmount can trigger the event.
 */
const report = (city: string) => <VisitReport city={city} fetchWeather={() => new Promise(() => {})} />
const viewsOf = (city: string) => [
  ['screen_view', { screen_name: expect.stringContaining(`[${city}] Weather`) }, {}],
]

it('logs one screen view per visit, as soon as the city is known', () => {
  const { rerender, unmount } = render(report(''))
  expect(logEvent).not.toHaveBeenCalled()
  // The city arrives, disappears and arrives again, yet a single event may result.
  for (const city of ['Port Alden', '', 'Port Alden']) rerender(report(city))
  unmount()
  expect(logEvent.mock.calls).toMatchObject(viewsOf('Port Alden'))
})

it('logs the screen view without a city if the visit ends before the weather has loaded', () => {
  render(report('')).unmount()
  expect(logEvent.mock.calls).toMatchObject(viewsOf(''))
})
