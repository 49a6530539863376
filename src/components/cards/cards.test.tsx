/*
 * Checks the text that small story cards and ad cards show, and how ages are shortened. The story
 * cards render inside the provider of the app's store, the ad cards without one. The tables pair
 * an input with the exact text expected, so they also pin down separators, trimming and rounding.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { store } from '@/data/store'
import { SmallTeaserCard } from '.'
import { AdCard } from './AdCard'
import { formatTimeSincePublish } from './formatTimeSincePublish'

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>
const strings = { sponsored: 'Sponsored', advertisement: 'Advertisement' }

// Months and years are rounded down: 59 / 30 gives 1, 364 / 30 gives 12, and 800 / 365 gives 2.
// "45 days ago" stays as it is, because the "d" has to follow the digits directly.
it.each([
  ['', ''],
  ['12m', '12m'],
  ['29d', '29d'],
  ['59d', '1mo'],
  ['60d', '2mo'],
  ['364d', '12mo'],
  ['365d', '1yr'],
  ['800D', '2yr'],
  ['45 days ago', '45 days ago'],
])('shows the age "%s" as "%s"', (age, shown) => {
  expect(formatTimeSincePublish(age)).toBe(shown)
})

const full = { storyStatus: 'New', channel: ' Sports ', timeSincePublish: '45d' }

// A sponsored story drops its status, channel and age from the line. `undefined` means that the
// card has no such line.
it.each([
  [full, 'New  ·  Sports  ·  1mo'],
  [{ ...full, storyStatus: '' }, 'Sports  ·  1mo'],
  [{ timeSincePublish: '3h' }, '3h'],
  [{}, undefined],
  [{ ...full, isSponsored: true }, 'Sponsored'],
  [{ ...full, isSponsored: true, sponsorName: ' Alden Bank ' }, 'Sponsored · Alden Bank'],
])('a card for the story %j has the line %p above its headline', (story, line) => {
  render(<SmallTeaserCard title="Cup won" strings={strings} {...story} />, { wrapper })
  // The query throws if two elements match, so this also fails for a card with both a normal and a
  // sponsored line.
  expect(screen.queryByTestId(/^info-?bar-(sponsored-)?view$/i)?.textContent).toBe(line)
})

it('shows the icons for a video and a gallery after the last word, and labels the whole card', () => {
  render(<SmallTeaserCard title="Cup  won" strings={strings} isSponsored hasVideo hasGallery />, { wrapper })
  const title = screen.getByTestId('smallCard-title')
  // One non-breaking space precedes each icon. The double space is reduced to one here, whereas
  // the label checked below keeps both.
  expect(title.textContent).toBe('Cup won\u00a0\u00a0')
  const icons = [...title.querySelectorAll('img')].map(({ src }) => src.split('/').pop())
  expect(icons).toEqual(['Video.svg', 'Gallery.svg'])
  expect(screen.getByRole('article').getAttribute('aria-label')).toBe('sponsored story: Cup  won')
})

it('labels an ad before it has loaded, except on the splash screen', () => {
  const onPress = jest.fn()
  const { rerender } = render(<AdCard strings={strings} testID="ad" onPress={onPress} />)
  expect(screen.queryByText('Advertisement')).toBeTruthy()
  fireEvent.click(screen.getByTestId('ad'))
  // The empty argument list means that the press event isn't passed on.
  expect(onPress).toHaveBeenCalledWith()

  rerender(<AdCard strings={strings} isSplash />)
  expect(screen.queryByText('Advertisement')).toBeNull()
  rerender(<AdCard strings={strings} isSplash adLoaded />)
  expect(screen.queryByText('Advertisement')).toBeTruthy()
})
