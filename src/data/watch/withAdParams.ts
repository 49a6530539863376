import { fetchPpid } from '../ppid'
import { appendVideoParams } from '../video'
import type { WatchTeaser } from './types'

type AdParams = { videoType?: string; screen?: string }

/** Adds ad parameters to the video URLs. `paramsOf` returns undefined for videos with their own ads. */
export async function withAdParams(
  videos: WatchTeaser[],
  paramsOf: (video: WatchTeaser) => AdParams | undefined,
): Promise<WatchTeaser[]> {
  // The videos must play even if the id for ads cannot be read.
  const ppid = await fetchPpid().catch(() => '')
  const withParams = async (video: WatchTeaser) => {
    const params = paramsOf(video)
    return params
      ? { ...video, videoUrl: await appendVideoParams(video.videoUrl, { ppid, ...params }) }
      : video
  }
  return Promise.all(videos.map(withParams))
}
