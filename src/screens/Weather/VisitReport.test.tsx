import { render } from '@testing-library/react'
import { getAnalytics4 } from '@/services/analytics'
import { VisitReport } from './VisitReport'

it('a visit is viewed once its city is known, and not again', () => {
  const logEvent = jest.spyOn(getAnalytics4(), 'logEvent').mockResolvedValue()
  const report = (city: string) => <VisitReport city={city} fetchWeather={() => new Promise(() => {})} />
  const { rerender } = render(report(''))
  expect(logEvent).not.toHaveBeenCalled()
  for (const city of ['Port Alden', '', 'Port Alden']) rerender(report(city))
  expect(logEvent.mock.calls).toMatchObject([
    ['screen_view', { screen_name: expect.stringMatching(/^\[Port Alden\] Weather/) }, {}],
  ])
})
