import { VIDEO_STATUS_ENDPOINT } from '../http'
import { quillmarkApi } from '../quillmarkApi'

export const LIVE_VIDEO_STATUS_POLL_INTERVAL_MS = 5000

type VideoStatus = { liveStatus: boolean }

/** Query for the station's live status. A response without `liveStatus` counts as a failure. */
export const liveVideoStatusEndpoint = quillmarkApi.injectEndpoints({
  endpoints: (build) => ({
    getIsLive: build.query<boolean, void>({
      query: () => ({
        url: VIDEO_STATUS_ENDPOINT,
        validateStatus: ({ ok }, body) => ok && typeof body?.liveStatus === 'boolean',
      }),
      transformResponse: ({ liveStatus }: VideoStatus) => liveStatus,
    }),
  }),
})

export const { useGetIsLiveQuery } = liveVideoStatusEndpoint
