/*
 * Covers the weather card and two text helpers: how a condition is split into lines, how a record
 * temperature is formatted, and what a tap does. The card reads from the real Redux store, while a
 * spy replaces the analytics call.
 */
import { fireEvent, render } from '@testing-library/react'
import { Provider } from 'react-redux'
import { store } from '@/data/store'
import { getAnalytics4 } from '@/services/analytics'
import { WeatherWidget } from '.'
import { formatWeatherConditionLines } from './formatWeatherConditionLines'
import { formatTemp } from './TodaysRecord'

it.each([
  ['', []],
  ['Sunny', ['Sunny']],
  ['Partly Cloudy', ['Partly', 'Cloudy']],
  ['Light Rain with Thunder', ['Light Rain', 'with Thunder']],
  ['Scattered Thunderstorms', ['Scattered', 'Thunderstorms']],
  ['Scattered Thunderstorms and Hail', ['Scattered', 'Thunderstorms', 'and Hail']],
])('breaks the condition %p into the lines %j', (condition, lines) => {
  expect(formatWeatherConditionLines(condition)).toEqual(lines)
})

it('shows a record of zero degrees, as a number or as a string', () => {
  // Zero is falsy as a number, so a plain truthiness check would drop a real reading, while a
  // missing or empty value must give empty text.
  expect([0, '0', '', undefined].map(formatTemp)).toEqual(['0° F', '0° F', '', ''])
})

it('reports a tap to analytics, then calls `onPress`', () => {
  const logEvent = jest.spyOn(getAnalytics4(), 'logEvent').mockResolvedValue()
  const onPress = jest.fn()
  const card = (press?: () => void) => (
    <Provider store={store}>
      <WeatherWidget
        testID="card"
        temperature="71°"
        hiTemperature="78°"
        LoTemperature="58°"
        weatherCondition="Partly Cloudy"
        iconUri=""
        backgroundData={{ backgroundImage: '', backgroundColor: '#123456' }}
        onPress={press}
      />
    </Provider>
  )
  const { getByTestId, getAllByTestId, getByText, rerender } = render(card(onPress))
  expect(getByText('H 78°/ L 58°')).toBeTruthy()
  // Partly Cloudy is split into two lines, and both carry the same test id.
  expect(getAllByTestId('card/condition-text')).toHaveLength(2)

  fireEvent.click(getByTestId('card'))
  expect(onPress).toHaveBeenCalledTimes(1)
  // The second render has no handler, so two logged events show that reporting a tap doesn't
  // depend on onPress.
  rerender(card())
  fireEvent.click(getByTestId('card'))
  expect(logEvent.mock.calls).toEqual(
    Array(2).fill(['weather_widget_clicked', { station: 'KPAL', click_section: 'classic' }]),
  )
})
