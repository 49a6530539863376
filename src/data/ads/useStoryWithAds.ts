import { useMemo } from 'react'
import { useAppSelector } from '../hooks'
import { selectPpid } from '../ppid'
import type { Story } from '../story'
import { appendVideoParams } from '../video'

const injectAds = (story: Story, ppid: string): Story => ({
  ...story,
  videos: story.videos.map((video) => ({ ...video, url: appendVideoParams(video.url, { ppid }) })),
})

/** The story with addresses of its videos that tell the ads who watches. */
export function useStoryWithAds(story: Story | undefined) {
  const ppid = useAppSelector(selectPpid)
  return useMemo(() => story && injectAds(story, ppid), [story, ppid])
}
