import type { SettingsConfigItem } from '@/data/settings'

/** Sorts the items by `order`. Items without an order come last, in their original order. */
export const sortSettings = (settings: Record<string, SettingsConfigItem>): SettingsConfigItem[] =>
  Object.values(settings).sort((a, b) => {
    if (a.order === undefined || b.order === undefined)
      return Number(a.order === undefined) - Number(b.order === undefined)
    return a.order - b.order
  })
