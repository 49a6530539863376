import { useEffect, useState } from 'react'
import { useAppSelector } from '../hooks'
import { selectPpid } from '../ppid'
import type { Story } from '../story'
import { appendVideoParams } from '../video'

/** The story with addresses of its videos that tell the ads who watches; one that cannot keeps its own. */
async function injectAds(story: Story, ppid: string): Promise<Story> {
  const videos = story.videos.map(async (video) => ({
    ...video,
    url: await appendVideoParams(video.url, { ppid }).catch(() => video.url),
  }))
  return { ...story, videos: await Promise.all(videos) }
}

/** The story as its videos are played. Until that is known, as it was at first. */
export function useStoryWithAds(story: Story | undefined) {
  const ppid = useAppSelector(selectPpid)
  const [storyWithAds, setStoryWithAds] = useState(story)
  useEffect(() => {
    if (!story) return
    let isOutdated = false
    void injectAds(story, ppid).then((copy) => {
      if (!isOutdated) setStoryWithAds(copy)
    })
    return () => {
      isOutdated = true
    }
  }, [story, ppid])
  return storyWithAds
}
