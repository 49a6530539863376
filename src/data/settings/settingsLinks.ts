import type { selectSettingsConfig, selectSettingsConfigValues } from '@/config'
import { replaceTemplateValue } from '@/lib/urls'

/** Stands for the station's slug in a served address. */
export const siteSlugTemplate = '{{siteSlug}}'

/** The address that belongs to the settings item with this key. */
export function getSettingsConfigLinkByFfKey(
  settingsConfig: ReturnType<typeof selectSettingsConfig> | undefined,
  settingsConfigValues: ReturnType<typeof selectSettingsConfigValues> | undefined,
  ffKey: string,
): string | undefined {
  const item = settingsConfig?.find((candidate) => candidate.ffKey === ffKey)
  const address: unknown = item && settingsConfigValues?.[item.id]
  return typeof address === 'string' ? address : undefined
}

/** The address with the station's slug filled in; its letters are small then, as in the site's own addresses. */
export function resolveSettingsConfigLinkUrl(
  url: string | undefined,
  siteSlug: string,
  template = siteSlugTemplate,
): string | undefined {
  if (!url?.includes(template)) return url || undefined
  return replaceTemplateValue(url, template, siteSlug).toLowerCase()
}
