/*
 * Checks the drawer's calculations without rendering a component: its heights, the offsets of
 * looping pages, the radar URL and the choice of alerts. Most cases are tables whose rows hold a
 * name, the inputs and the expected result.
 */
import { AlertTypes, selectAlertTypes } from '@/config'
import { mapAlertsResponseToModel } from '@/data/alerts'
import { getDrawerHeights } from './getDrawerHeights'
import { getLoopOffset } from './getLoopOffset'
import { getWeatherApiSource } from './getWeatherApiSource'
import { formatAlerts } from './useDrawerAlerts'

const phone = { isTablet: false, inset: 0, cardHeight: 150, available: 700 }

// The handle area and the space below take 17 + 22 = 39 points, so a card of 150 needs 189, and
// 700 available points leave 661 for a card.
it.each([
  ['on a phone', phone, { collapsed: 76, expanded: 189, cardRoom: 150 }],
  ['on a tablet', { ...phone, isTablet: true }, { collapsed: 85, expanded: 189 }],
  [
    "on a phone whose navigation bar covers the drawer's lower end",
    { ...phone, inset: 24 },
    { collapsed: 100, expanded: 213, cardRoom: 150 },
  ],
  ['for a long alert', { ...phone, cardHeight: 2000 }, { collapsed: 76, expanded: 700, cardRoom: 661 }],
  ['if there is hardly any space', { ...phone, available: 50 }, { collapsed: 76, expanded: 76 }],
])('calculates the heights of the drawer %s', (_, measures, heights) => {
  // Ignores properties that a row leaves out, such as `cardRoom`.
  expect(getDrawerHeights(measures)).toMatchObject(heights)
})

// Columns are page, position, total and offset.
it.each([
  ['the visible page', 1, 1, 3, 0],
  ['the next page', 2, 1.25, 3, 0.75],
  ['the first page, which follows the last one', 0, 2.5, 3, 0.5],
  ['the last page, which precedes the first one', 2, -0.25, 3, -0.75],
  ['a page after many rounds', 1, 30, 3, 1],
  ['the second of two pages', 1, 0.5, 2, 0.5],
  ['the only page', 0, 0, 1, 0],
  ['a distant page', 2, 0, 5, 1],
])('places each page by the shorter way round the loop: %s', (_, page, position, total, offset) => {
  expect(getLoopOffset(page, position, total)).toBeCloseTo(offset)
})

// -75.75 lies midway between two steps; `Math.round` takes -151.5 up to -151, hence -75.5.
it.each([
  ['40.29', '-75.61', '40.5,-75.5'],
  ['35', '-75.75', '35.0,-75.5'],
])('rounds the location of the radar to half degrees: %s, %s', (lat, long, geocode) => {
  const url = new URL(getWeatherApiSource({ lat, long }, 'https://www.example.com/site/'))
  expect(url.origin + url.pathname).toBe('https://www.example.com/v2/maps/dynamic')
  expect(url.searchParams.get('geocode')).toBe(geocode)
})

// Three alerts are served and two expected, in this order.
it('leaves out alerts whose type has no colours', () => {
  const served = ['elections', 'radar', 'volcano'].map((type) => ({ type, headline: 'Watch out' }))
  const alerts = mapAlertsResponseToModel(served, '', '')
  const types = selectAlertTypes()
  expect(formatAlerts(types, alerts).map(({ colors }) => colors)).toEqual([
    types[AlertTypes.RADAR],
    types[AlertTypes.GENERAL],
  ])
})
