import { normalize } from '@/lib/urls'

/** Section in the content service's navigation, with the fields that matter for ads. */
export type AdSection = { url?: string; adUnit?: string; sections?: AdSection[] }

type AdUnitInput = {
  /** The station group's network code at the ad server. */
  adProviderId: number
  appName: string
  /** Publishing id in the path of the ad unit. By default, this is the station id, such as "KPAL". */
  propertyId: string
  /** Path of the page on the station's website. Empty or "/" for the home page. */
  path?: string
  exploreData: AdSection[]
  /** If not empty, replaces the network code, publishing id and app name in the path of the ad unit. */
  adUnitRootOverride?: string
  defaultHomeSection: string
}

function findSection(sections: AdSection[], path: string): AdSection | undefined {
  for (const section of sections) {
    const found = section.url === path ? section : findSection(section.sections ?? [], path)
    if (found) return found
  }
}

/** Ad unit of a page. If `exploreData` has no ad unit for the page, uses the page's path instead. */
export function getAdUnit(input: AdUnitInput): string {
  const { adProviderId, appName, propertyId, path, exploreData, adUnitRootOverride } = input
  const root = adUnitRootOverride || `/${adProviderId}/${propertyId}/${appName}`
  const section =
    !path || path === '/' ? input.defaultHomeSection : findSection(exploreData, path)?.adUnit || path
  return normalize(`${root}/${section}`)
}
