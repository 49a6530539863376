/*
 * Defines the request for a station's short clips, the parsers for a page of them, and the hook
 * with which components load a page. The hook works only in a store that has this API's reducer
 * and middleware.
 */
import { createApi } from '@reduxjs/toolkit/query/react'
import { selectBuildType } from '@/config'
import { listOf, required, numberInText, withDefault, recordOf, string, type Parsed } from '@/lib/parsers'
import { hosts } from '@stations/hosts'
import { serviceQuery } from './serviceQuery'

const videoShort = recordOf({
  url: required(string),
  title: withDefault(string, ''),
  created_time: withDefault(string, ''),
})
export type VideoShort = Parsed<typeof videoShort>

/** A page of clips. The first page has number 0. */
export const videoShortsPage = recordOf({
  data: withDefault(listOf(videoShort), []),
  total_pages: withDefault(numberInText, 0),
  current_page: numberInText,
})
export type VideoShortsPage = Parsed<typeof videoShortsPage>

/**
 * Read once, when the module loads. Outside `Release`, the build type in lower case becomes the
 * subdomain of the test host.
 */
const environment = selectBuildType()

/** Query API of the social-video service, which has the station's short clips. */
export const socialApi = createApi({
  reducerPath: 'socialApi',
  baseQuery: serviceQuery({
    baseUrl:
      environment === 'Release'
        ? hosts.socialVideo
        : `https://${environment.toLowerCase()}.${hosts.socialVideoTest}`,
  }),
  endpoints: (build) => ({
    getVideoShorts: build.query<VideoShortsPage, { callLetters: string; page: number }>({
      // For `abcd` and page 0, the path is `/get-vertical-videos/ABCD?page=0`. The cache key uses
      // the arguments as passed, so `abcd` and `ABCD` are cached separately.
      query: ({ callLetters, page }) => `/get-vertical-videos/${callLetters.toUpperCase()}?page=${page}`,
    }),
  }),
})

export const { useGetVideoShortsQuery } = socialApi
