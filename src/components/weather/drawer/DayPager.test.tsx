/*
 * Renders the pager with three days, renders it again without the first one, and then checks the
 * text of the day element that was found before the second render. The days carry only a
 * `dayOfWeek`, cast to fit the prop type.
 */
import { render, screen } from '@testing-library/react'
import { store } from '@/data/store'
import { selectWeatherScreenThemeConfig } from '@/data/theme'
import { Locators } from '@/theme/Locators'
import { DayPager } from './DayPager'

it('keeps showing the opened day when the first day is removed at midnight', () => {
  const theme = selectWeatherScreenThemeConfig(store.getState()).weatherDrawer
  const days = ['Friday', 'Saturday', 'Sunday'].map((dayOfWeek) => ({ dayOfWeek }) as never)
  const { rerender } = render(<DayPager days={days} firstDay={1} theme={theme} />)
  const [opened] = screen.getAllByTestId(Locators.WeatherDrawerDayOfWeek)
  rerender(<DayPager days={days.slice(1)} firstDay={1} theme={theme} />)
  expect(opened?.textContent).toBe('Saturday')
})
