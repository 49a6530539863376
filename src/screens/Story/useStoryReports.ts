import { useEffect, useMemo } from 'react'
import { useAppSelector } from '@/data/hooks'
import { selectShortsEnabled } from '@/data/settings'
import type { Story } from '@/data/story'
import { SCREENS, type StoryParams } from '@/navigation'
import { crashReporter } from '@/platform/crashReporter'
import { pushSdk } from '@/platform/push'
import { useAnalyticsScreenView } from '@/services/analytics'
import { formatStoryScreenDimensions } from './storyDimensions'

const reportToPush = ({ url, section, tags, syndicatedSections }: Story) =>
  pushSdk
    .addCustomEvent('view_story', {
      story_url: url,
      story_sections: section.split('/').filter(Boolean),
      story_tags: tags.map(({ name }) => name),
      story_section_path: [...new Set([...syndicatedSections, section])],
    })
    .catch(() => {})

/** Tells analytics, crash reports and the push service which story is read. */
export function useStoryReports(story: Story | undefined, params: StoryParams) {
  const isShortsReader = useAppSelector(selectShortsEnabled)
  const view = useMemo(
    () =>
      story && {
        screen_type: SCREENS.STORY,
        screen: story.url || SCREENS.STORY,
        ...formatStoryScreenDimensions(params, story, isShortsReader),
      },
    [story, params, isShortsReader],
  )
  useAnalyticsScreenView(view, { logLine: 'Story Detail', isOnce: true })

  useEffect(() => {
    if (!story?.url) return
    crashReporter().setAttribute('storyURI', story.url)
    if (story.section) void reportToPush(story)
  }, [story])
}
