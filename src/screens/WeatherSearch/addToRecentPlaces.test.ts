/*
 * Checks the order, the limit and the handling of duplicates. Titles decide what is a duplicate,
 * but only the station's own object is left out.
 */
import { addToRecentPlaces } from './addToRecentPlaces'

const place = (title: string, zip = title) => ({ title, zip })
const [a, b, c, d] = ['A', 'B', 'C', 'D'].map((title) => place(title)) as [Place, Place, Place, Place]
type Place = ReturnType<typeof place>
const station = place('Station, WA')

// Choosing the station first removes its namesake with zip '9', then the station itself, which
// leaves `[a, b]`.
test.each([
  ['a new place', d, [a, b, c], [d, a, b]],
  ['a recent place', b, [a, b, c], [b, a, c]],
  ['the station’s place', station, [a, place('Station, WA', '9'), b], [a, b]],
  ['another place with the same name', place('Station, WA', '9'), [a], [place('Station, WA', '9'), a]],
])('keeps the latest three places, without duplicate names, after %s', (_, chosen, recent, expected) => {
  expect(addToRecentPlaces(chosen, recent, station)).toEqual(expected)
})
