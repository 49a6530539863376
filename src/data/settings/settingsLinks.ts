import type { selectSettingsConfig, selectSettingsConfigValues } from '@/config'
import { replaceTemplateValue } from '@/lib/urls'

/** Placeholder for the station's slug in URLs of the remote configuration. */
export const siteSlugTemplate = '{{siteSlug}}'

export function getSettingsConfigLinkByFfKey(
  settingsConfig: ReturnType<typeof selectSettingsConfig> | undefined,
  settingsConfigValues: ReturnType<typeof selectSettingsConfigValues> | undefined,
  ffKey: string,
): string | undefined {
  const item = settingsConfig?.find((candidate) => candidate.ffKey === ffKey)
  const url: unknown = item && settingsConfigValues?.[item.id]
  return typeof url === 'string' ? url : undefined
}

/** Replaces the placeholder with the station's slug, and converts the URL to lower case, as on the station's site. */
export function resolveSettingsConfigLinkUrl(
  url: string | undefined,
  siteSlug: string,
  template = siteSlugTemplate,
): string | undefined {
  if (!url?.includes(template)) return url || undefined
  return replaceTemplateValue(url, template, siteSlug).toLowerCase()
}
