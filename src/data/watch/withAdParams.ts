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
  const withParams = async (video: WatchTeaser) => {
    const params = paramsOf(video)
    return params
      ? { ...video, videoUrl: await appendVideoParams(video.videoUrl, { ppid, ...params }) }
      : video
  }
  return Promise.all(videos.map(withParams))
}
