/*
 * Tests which links reach `onLinkPress` and when the "SEE MORE" button is shown. Heights are
 * reported by hand, so the second test controls what the view believes about its size.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { LatestForecastView } from './LatestForecastView'

it('opens links to web pages, email addresses and phone numbers, but no other links', () => {
  const onLinkPress = jest.fn()
  const opened = ['https://forecast.example/', 'tel:911', 'mailto:weather@station.example?subject=Hail']
  const links = ['/weather/radar', 'javascript:alert(1)', 'intent:x', ...opened]
  const html = links.map((href, nth) => `<p><a href="${href}">link ${nth}</a></p>`).join('')
  const { getByText } = render(<LatestForecastView source={{ html }} onLinkPress={onLinkPress} />)
  links.forEach((_, nth) => fireEvent.click(getByText(`link ${nth}`)))
  // The relative link arrives as an absolute address on the base site. The `javascript:` and
  // `intent:` links are missing, so six clicks give four calls.
  expect(onLinkPress.mock.calls.flat()).toEqual(['https://www.example.com/weather/radar', ...opened])
})

it('cuts a long text, but not a short text that replaces it', () => {
  const view = (text: string) => <LatestForecastView source={{ html: `<p>${text}</p>` }} />
  // Calls the layout handler stored on the element, inside `act` so that the state change is
  // rendered before the next check.
  const layOut = (height: number) =>
    act(() => {
      const block = screen.getByTestId('layout-view') as HTMLElement & {
        __reactLayoutHandler: (event: object) => void
      }
      block.__reactLayoutHandler({ nativeEvent: { layout: { height } } })
    })
  const { rerender } = render(view('long'))
  layOut(500)
  expect(screen.queryByText('SEE MORE')).toBeTruthy()
  // The block is shorter once its text is cut, but the button must stay.
  layOut(300)
  expect(screen.queryByText('SEE MORE')).toBeTruthy()
  // Keeps the same component instance, so the state from the long text is still there when the
  // short one arrives.
  rerender(view('short'))
  layOut(100)
  expect(screen.queryByText('SEE MORE')).toBeNull()
})
