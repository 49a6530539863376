/*
 * Gathers what the story text needs from the store and configuration and hands it to `StoryBody`.
 * The caller supplies the story, the ad tag generator and the styles; its remaining props pass
 * through unchanged. Ad targeting is derived from the story itself, while ad spacing, image hosts,
 * strings and theme come from selectors.
 */
import { useMemo } from 'react'
import { StoryBody } from '@/components/story/body'
import {
  selectApiImageHost,
  selectBundleId,
  selectCommentsCtaIconUrl,
  selectffEnableUserComment,
  selectPropertyConfigId,
  selectShouldShowTaboolaTeasers,
  selectSmartQuoteLeftUrl,
  selectStoryAdInterval,
  selectStoryAdOffset,
} from '@/config'
import { PAGE_TYPES, type AdTagGenerator, type TargetingInfo } from '@/data/ads'
import { selectMedia2Url } from '@/data/config'
import { useAppSelector } from '@/data/hooks'
import type { Story } from '@/data/story'
import { selectAdStrings } from '@/data/strings'
import { selectStoryScreenThemeConfig } from '@/data/theme'
import { getStoryBasePath, getStorySlug } from '@/lib/links'
import type { generateStoryScreenStyles } from './StoryScreen.styles'

type StoryTextProps = {
  story: Story | undefined
  loading: boolean
  adUnit: string
  generateAdTag: AdTagGenerator
  commentingActive: boolean
  openConversationView(): void
  styles: ReturnType<typeof generateStoryScreenStyles>
}

/**
 * The quote is optional, and the word must end after the type: `data-embed-type="video"` and
 * `data-embed-type=livestream` match, but `data-embed-type="videos"` does not.
 */
const EMBEDDED_VIDEO = /data-embed-type=["']?(video|livestream)\b/

/**
 * `video` is the text 'true' or 'false', not a boolean. A story with an empty `videos` list still
 * gets 'true' if its HTML embeds a video.
 */
const getTargetingInfo = ({ url, keywords, videos, html }: Story): TargetingInfo => ({
  path: getStoryBasePath(url),
  slug: getStorySlug(url),
  page: PAGE_TYPES.story,
  bundle_id: selectBundleId(),
  kw: keywords,
  video: String(videos.length > 0 || EMBEDDED_VIDEO.test(html)),
})

/** Connects `StoryBody`, which renders the text of a story, with the station's settings. */
export function StoryText({ story, generateAdTag, styles, ...props }: StoryTextProps) {
  // Without a story or its URL, the targeting is empty, because path and slug are derived from the
  // URL. The memo keeps the same object until the story changes.
  const adTargetingInfo = useMemo(() => (story?.url ? getTargetingInfo(story) : {}), [story])
  // The selector hooks inside this JSX must run in the same order on every render, so don't return
  // early above it or make one of these props conditional.
  return (
    <StoryBody
      {...props}
      storyUuid={story?.uuid}
      html={story?.html}
      dateLine={story?.dateLine}
      iabTags={story?.iabTags}
      adTargetingInfo={adTargetingInfo}
      adOffset={useAppSelector(selectStoryAdOffset)}
      adInterval={useAppSelector(selectStoryAdInterval)}
      allowAdUnitAtEnd={!useAppSelector(() => selectShouldShowTaboolaTeasers())}
      ffEnableUserComment={useAppSelector(selectffEnableUserComment)}
      apiImageHost={useAppSelector(selectApiImageHost)}
      media2Url={useAppSelector(selectMedia2Url)}
      generateVideoAdTagUrl={generateAdTag}
      advertisementStrings={useAppSelector(selectAdStrings)}
      smartQuoteLeftUrl={useAppSelector(selectSmartQuoteLeftUrl)}
      commentsCtaIcon={useAppSelector(selectCommentsCtaIconUrl)}
      station={selectPropertyConfigId() ?? ''}
      style={styles.body}
      theme={useAppSelector(selectStoryScreenThemeConfig).body}
    />
  )
}
