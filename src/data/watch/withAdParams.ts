import { fetchPpid } from '../ppid'
import { appendVideoParams } from '../video'
import type { WatchTeaser } from './types'

type AdParams = { videoType?: string; screen?: string }

/** The videos with addresses that tell the ads about them; those without parameters bring their own ads. */
export async function withAdParams(
  videos: WatchTeaser[],
  paramsOf: (video: WatchTeaser) => AdParams | undefined,
): Promise<WatchTeaser[]> {
  // Whatever fails here must not cost the reader the video.
  const ppid = await fetchPpid().catch(() => '')
  return videos.map((video) => {
    const params = paramsOf(video)
    return params ? { ...video, videoUrl: appendVideoParams(video.videoUrl, { ppid, ...params }) } : video
  })
}
