/*
 * Sends a story to three services on different schedules. Analytics gets one set of parameters,
 * fixed when the story first arrives. The crash reporter logs the screen on mount and then
 * receives the story's URL, and the push service gets an event, each time the story object
 * changes.
 */
import { useEffect, useState } from 'react'
import { useAppSelector } from '@/data/hooks'
import { selectShortsEnabled } from '@/data/settings'
import type { Story } from '@/data/story'
import { SCREENS, type StoryParams } from '@/navigation'
import { crashReporter } from '@/platform/crashReporter'
import { pushSdk } from '@/platform/push'
import { Screens, useAnalyticsScreenView, type ScreenView } from '@/services/analytics'
import { formatStoryScreenDimensions } from './storyDimensions'

/**
 * Empty parts are dropped, so '/news/local' gives 'news' and 'local'. The set removes the story's
 * own section if it is already among the syndicated ones. A failed event is ignored.
 */
const reportToPush = ({ url, section, tags, syndicatedSections }: Story) =>
  pushSdk
    .addCustomEvent('view_story', {
      story_url: url,
      story_sections: section.split('/').filter(Boolean),
      story_tags: tags.map(({ name }) => name),
      story_section_path: [...new Set([...syndicatedSections, section])],
    })
    .catch(() => {})

/** Reports the visible story to analytics, crash reports and the push service. */
export function useStoryReports(story: Story | undefined, params: StoryParams) {
  const isShortsReader = useAppSelector(selectShortsEnabled)
  /** Analytics parameters of the story as first loaded. They never change, because a change would log another view. */
  const [view, setView] = useState<ScreenView>()
  // Setting state while rendering makes React render again at once. The `!view` condition ends
  // that loop.
  if (story && !view)
    setView({
      screen_type: SCREENS.STORY,
      screen: story.url || SCREENS.STORY,
      ...formatStoryScreenDimensions(params, story, isShortsReader),
    })
  useAnalyticsScreenView(view, { logLine: '', isOnce: true })
  useEffect(() => crashReporter().log(Screens.StoryDetail), [])

  useEffect(() => {
    if (!story?.url) return
    crashReporter().setAttribute('storyURI', story.url)
    if (story.section) void reportToPush(story)
  }, [story])
}
