import {
  createApi,
  fetchBaseQuery,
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
import { REQUEST_LIMIT_MS, USER_AGENT } from './http'
import { retryMoments } from './retryMoments'
import type { RootState } from './rootReducer'
import { selectAlertCarouselThemeConfig } from './theme'

/** What the endpoints' transforms need beside the body, read when the request is made. */
export type ResponseInformation = {
  alertCarouselTheme?: ReturnType<typeof selectAlertCarouselThemeConfig>
  stationUrl?: string
  defaultImage?: string
  media2Url?: string
  stationLogoSmall?: string
}

function responseInformation(path: string, state: RootState): ResponseInformation {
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

/** A good answer that cannot be read has broken off on its way. */
const isAnswered = (error?: FetchBaseQueryError) =>
  error?.status === 'PARSING_ERROR' ? error.originalStatus >= 400 : typeof error?.status !== 'string'

/** Reads the base URL for each request: the debug screen may change it at any time. */
const baseQuery: QuillmarkQuery = async (args, api, extraOptions) => {
  const state = api.getState() as RootState
  const path = typeof args === 'string' ? args : args.url
  const information = responseInformation(path, state)
  const send = fetchBaseQuery({
    baseUrl: selectBaseUrl(state),
    timeout: REQUEST_LIMIT_MS,
    prepareHeaders: (headers) => {
      if (USER_AGENT) headers.set('User-Agent', USER_AGENT)
    },
  })
  const outcome = await send(args, api, extraOptions)
  retryMoments.noteRequest(isAnswered(outcome.error), path)
  return { ...outcome, meta: { ...outcome.meta, ...information } }
}

/** The content service. Each domain adds its endpoints with `injectEndpoints`. */
export const quillmarkApi = createApi({
  reducerPath: 'quillmarkApi',
  baseQuery,
  keepUnusedDataFor: 60,
  endpoints: () => ({}),
})
