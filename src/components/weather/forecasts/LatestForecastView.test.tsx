import { fireEvent, render } from '@testing-library/react'
import { LatestForecastView } from './LatestForecastView'

it('opens pages of the site and of the web, and nothing else', () => {
  const onLinkPress = jest.fn()
  const links = ['/weather/radar', 'https://forecast.example/', 'javascript:alert(1)', 'tel:911', 'intent:x']
  const html = links.map((href, nth) => `<p><a href="${href}">link ${nth}</a></p>`).join('')
  const { getByText } = render(<LatestForecastView source={{ html }} onLinkPress={onLinkPress} />)
  links.forEach((_, nth) => fireEvent.click(getByText(`link ${nth}`)))
  expect(onLinkPress.mock.calls).toEqual([
    ['https://www.example.com/weather/radar'],
    ['https://forecast.example/'],
  ])
})
