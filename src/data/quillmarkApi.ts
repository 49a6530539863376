/*
 * Sends queries to the content service and attaches data from the store and the configuration to
 * their metadata. For each request, `baseQuery` reads the state, picks the extra data by path and
 * sends through `serviceQuery`; an endpoint's `transformResponse` then finds the data in its
 * `meta` argument. The API starts without endpoints of its own.
 */
import {
  createApi,
  type BaseQueryFn,
  type FetchArgs,
  type FetchBaseQueryError,
  type FetchBaseQueryMeta,
} from '@reduxjs/toolkit/query/react'
import {
  selectAlertsDefaultImageUrl,
  selectBaseSiteUrl,
  selectStationLogoPlaceholderSmallUrl,
} from '@/config'
import { selectBaseUrl, selectMedia2Url } from './config'
import { USER_AGENT } from './http'
import type { RootState } from './rootReducer'
import { serviceQuery } from './serviceQuery'
import { selectAlertCarouselThemeConfig } from './theme'

/** Additional data for the endpoints' `transformResponse`, collected when the request is sent. */
export type ResponseInformation = {
  alertCarouselTheme?: ReturnType<typeof selectAlertCarouselThemeConfig>
  stationUrl?: string
  defaultImage?: string
  media2Url?: string
  stationLogoSmall?: string
}

function responseInformation(path: string, state: RootState): ResponseInformation {
  // Matches anywhere in the path, query string included, and the first match wins: a path that
  // holds both parts gets only the alert data.
  if (path.includes('notifications/'))
    return {
      alertCarouselTheme: selectAlertCarouselThemeConfig(state),
      stationUrl: selectBaseSiteUrl(),
      defaultImage: selectAlertsDefaultImageUrl(),
    }
  if (path.includes('/search/'))
    return {
      media2Url: selectMedia2Url(state),
      stationLogoSmall: selectStationLogoPlaceholderSmallUrl(),
    }
  return {}
}

type QuillmarkQuery = BaseQueryFn<
  string | FetchArgs,
  unknown,
  FetchBaseQueryError,
  object,
  Partial<FetchBaseQueryMeta> & ResponseInformation
>

/** Reads the base URL for each request, because the debug screen can change it. */
const baseQuery: QuillmarkQuery = async (args, api, extraOptions) => {
  const state = api.getState() as RootState
  // Collected before the request is awaited, so a change of state in the meantime doesn't reach
  // this response.
  const information = responseInformation(typeof args === 'string' ? args : args.url, state)
  const send = serviceQuery({
    baseUrl: selectBaseUrl(state),
    prepareHeaders: (headers) => {
      if (USER_AGENT) headers.set('User-Agent', USER_AGENT)
    },
  })
  const outcome = await send(args, api, extraOptions)
  // `outcome.meta` may be undefined, which spreads to nothing. Failed requests carry the
  // information, too.
  return { ...outcome, meta: { ...outcome.meta, ...information } }
}

/** Query API of the content service. The folders of `data` add their endpoints with `injectEndpoints`. */
export const quillmarkApi = createApi({
  reducerPath: 'quillmarkApi',
  baseQuery,
  keepUnusedDataFor: 60,
  tagTypes: ['News'],
  endpoints: () => ({}),
})
