import { like, listOf, withDefault, recordOf, string, type Parser } from '@/lib/parsers'
import { NAVIGATION_ENDPOINT } from '../http'
import { quillmarkApi } from '../quillmarkApi'

/** What a tap on a section opens. */
export enum LINK_TYPE {
  /** A section inside the app. */
  SECTION,
  /** A link that the system opens. */
  DEEP_LINK,
  /** A page in the app's web view. */
  WEBVIEW,
  /** A web page that opens outside the app. */
  EXTERNAL,
}

export type NavigationSection = {
  name: string
  /** Equals `name` if the service sends no display name. Only groups can have neither. */
  displayName: string
  linkType: LINK_TYPE
  /** Path of a section, or full URL of another page. */
  url: string
  sections: NavigationSection[]
  adUnit?: string
}

const entryList: Parser<NavigationSection[]> = (found) => listOf(entry)(found)

const served = recordOf({
  name: withDefault(string, ''),
  displayName: withDefault(string, ''),
  linkType: withDefault(like(LINK_TYPE.SECTION), LINK_TYPE.SECTION),
  url: withDefault(string, ''),
  sections: withDefault(entryList, []),
  adUnit: string,
})

const group: Parser<NavigationSection> = (found) => {
  const section = served(found)
  return section && { ...section, displayName: section.displayName.trim() || section.name.trim() }
}

/** An entry without a name is left out, because its line in the menu would be blank. Groups need no name. */
const entry: Parser<NavigationSection> = (found) => {
  const section = group(found)
  return section?.displayName ? section : undefined
}

const navigation = recordOf({ sections: listOf(group) })

/** Loads the groups of sections for the Explore menu. */
export const navigationEndpoint = quillmarkApi.injectEndpoints({
  endpoints: (build) => ({
    getNavigation: build.query<NavigationSection[], void>({
      query: () => NAVIGATION_ENDPOINT,
      // Ad units are derived from the sections, so keep the sections even while no screen shows them.
      keepUnusedDataFor: Infinity,
      transformResponse: (response: unknown) => navigation(response)?.sections ?? [],
    }),
  }),
})

export const { useGetNavigationQuery, usePrefetch: usePrefetchNavigation } = navigationEndpoint

export function useSections() {
  const { data, error, isLoading, refetch } = useGetNavigationQuery(undefined, {
    refetchOnMountOrArgChange: 60,
  })
  return { data, error, isLoading, refetch }
}
