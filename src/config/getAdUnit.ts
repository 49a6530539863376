import { normalize } from '@/lib/urls'

/** A section of the content service's navigation, as far as ads need it. */
export type AdSection = { url?: string; adUnit?: string; sections?: AdSection[] }

type AdUnitInput = {
  /** The ad server's network code. */
  adProviderId: number
  appName: string
  /** The publishing id. */
  propertyId: string
  /** The page's path on the station's site; "/" or none is the home page. */
  path?: string
  exploreData: AdSection[]
  /** Stands for network, property and app when it is not empty. */
  adUnitRootOverride?: string
  defaultHomeSection: string
}

function findSection(sections: AdSection[], path: string): AdSection | undefined {
  for (const section of sections) {
    const found = section.url === path ? section : findSection(section.sections ?? [], path)
    if (found) return found
  }
}

/** The ad unit of a page: its section's own, else one named after its path. */
export function getAdUnit(input: AdUnitInput): string {
  const { adProviderId, appName, propertyId, path, exploreData, adUnitRootOverride } = input
  const root = adUnitRootOverride || `/${adProviderId}/${propertyId}/${appName}`
  const section =
    !path || path === '/' ? input.defaultHomeSection : findSection(exploreData, path)?.adUnit || path
  return normalize(`${root}/${section}`)
}
