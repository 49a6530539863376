import { like, listOf, needed, or, recordOf, text, words, type Kind } from '@/lib/kinds'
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
  displayName: string
  linkType: LINK_TYPE
  /** A path on the site, or a full link for what is no section. */
  url: string
  sections: NavigationSection[]
  adUnit?: string
}

const sectionList: Kind<NavigationSection[]> = (found) => listOf(navigationSection)(found)

/** An entry without a name could not be read in the menu. */
const navigationSection: Kind<NavigationSection> = recordOf({
  name: or(text, ''),
  displayName: needed(words),
  linkType: or(like(LINK_TYPE.SECTION), LINK_TYPE.SECTION),
  url: or(text, ''),
  sections: or(sectionList, []),
  adUnit: text,
})

const navigation = recordOf({ sections: sectionList })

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
