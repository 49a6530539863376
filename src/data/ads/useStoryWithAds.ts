import { useEffect, useState } from 'react'
import { useAppSelector } from '../hooks'
import { selectPpid } from '../ppid'
import type { Story } from '../story'
import { appendVideoParams } from '../video'

async function injectAds(story: Story, ppid: string): Promise<Story> {
  const withParams = async (video: Story['videos'][number]) => ({
    ...video,
    url: await appendVideoParams(video.url, { ppid }),
  })
  return { ...story, videos: await Promise.all(story.videos.map(withParams)) }
}

/**
 * Adds ad parameters to the URLs of the story's videos. Returns no story before these URLs are ready, because a video
 * would load again when its URL changes.
 * When `story` changes, returns the previous story with `isLatest` false until the new URLs are ready.
 */
export function useStoryWithAds(story: Story | undefined) {
  const ppid = useAppSelector(selectPpid)
  const [found, setFound] = useState<{ source: Story; story: Story }>()
  useEffect(() => {
    if (!story) return
    let isCancelled = false
    void injectAds(story, ppid).then((storyWithAds) => {
      if (!isCancelled) setFound({ source: story, story: storyWithAds })
    })
    return () => {
      isCancelled = true
    }
  }, [story, ppid])
  return { story: story && found?.story, isLatest: found?.source === story }
}
