/*
 * Checks the order of the legal items, including ties and missing orders.
 */
import type { SettingsConfigItem } from '@/data/settings'
import { sortSettings } from './sortSettings'

it('sorts the items by their order; items without an order come last', () => {
  // `terms` and `privacy` share order 3, and two items have none, so both pairs must keep their
  // original sequence.
  const orders = { licenses: undefined, contact: 9, terms: 3, imprint: undefined, privacy: 3 }
  const settings = Object.fromEntries(
    Object.entries(orders).map(([id, order]) => [id, { id, order } as SettingsConfigItem]),
  )
  expect(sortSettings(settings).map(({ id }) => id)).toEqual([
    'terms',
    'privacy',
    'contact',
    'licenses',
    'imprint',
  ])
})
