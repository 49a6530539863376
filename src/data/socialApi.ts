import { createApi, fetchBaseQuery } from '@reduxjs/toolkit/query/react'
import { selectBuildType } from '@/config'
import { hosts } from '@stations/hosts'
import { REQUEST_LIMIT_MS } from './http'

export type VideoShort = { url: string; title: string; created_time: string }

/** Pages count from 0. */
export type VideoShortsPage = { data: VideoShort[]; total_pages: number; current_page: number }

const environment = selectBuildType()

/** The social-video service: short clips that the station publishes. */
export const socialApi = createApi({
  reducerPath: 'socialApi',
  baseQuery: fetchBaseQuery({
    timeout: REQUEST_LIMIT_MS,
    baseUrl:
      environment === 'Release'
        ? hosts.socialVideo
        : `https://${environment.toLowerCase()}.${hosts.socialVideoTest}`,
  }),
  endpoints: (build) => ({
    getVideoShorts: build.query<VideoShortsPage, { callLetters: string; page: number }>({
      query: ({ callLetters, page }) => `/get-vertical-videos/${callLetters.toUpperCase()}?page=${page}`,
    }),
  }),
})

export const { useGetVideoShortsQuery } = socialApi
