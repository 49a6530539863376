import { like, listOf, or, recordOf, text, type Kind } from '@/lib/kinds'
import { NAVIGATION_ENDPOINT } from '../http'
import { quillmarkApi } from '../quillmarkApi'

/** What a tap on a section opens. */
export enum LINK_TYPE {
  /** A section inside the app. */
  SECTION,
  /** The link, handed to the system. */
  DEEP_LINK,
  /** A page in the web view. */
  WEBVIEW,
  /** A page outside the app. */
  EXTERNAL,
}

export type NavigationSection = {
  name: string
  /** Its name when it has no other; a group may have none. */
  displayName: string
  linkType: LINK_TYPE
  /** A path on the site, or a full link for what is no section. */
  url: string
  sections: NavigationSection[]
  adUnit?: string
}

const entryList: Kind<NavigationSection[]> = (found) => listOf(entry)(found)

const served = recordOf({
  name: or(text, ''),
  displayName: or(text, ''),
  linkType: or(like(LINK_TYPE.SECTION), LINK_TYPE.SECTION),
  url: or(text, ''),
  sections: or(entryList, []),
  adUnit: text,
})

const group: Kind<NavigationSection> = (found) => {
  const section = served(found)
  return section && { ...section, displayName: section.displayName.trim() || section.name.trim() }
}

/** Unlike a group, an entry without a name could not be read in the menu. */
const entry: Kind<NavigationSection> = (found) => {
  const section = group(found)
  return section?.displayName ? section : undefined
}

const navigation = recordOf({ sections: listOf(group) })

/** The station's tree of sections. */
export const navigationEndpoint = quillmarkApi.injectEndpoints({
  endpoints: (build) => ({
    getNavigation: build.query<NavigationSection[], void>({
      query: () => NAVIGATION_ENDPOINT,
      // The ad units are named after the sections, so they must not go while no screen shows them.
      keepUnusedDataFor: Infinity,
      transformResponse: (answer: unknown) => navigation(answer)?.sections ?? [],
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
