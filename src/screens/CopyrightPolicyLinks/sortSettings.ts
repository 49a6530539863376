import type { SettingsConfigItem } from '@/data/settings'

/** By their order; items without one close the list as they come. */
export const sortSettings = (settings: Record<string, SettingsConfigItem>): SettingsConfigItem[] =>
  Object.values(settings).sort((a, b) => {
    if (a.order === undefined || b.order === undefined)
      return Number(a.order === undefined) - Number(b.order === undefined)
    return a.order - b.order
  })
