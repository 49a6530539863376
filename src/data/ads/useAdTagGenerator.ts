/*
 * Builds the ad tag for a video from its story and the caller's ad unit. The story's URL supplies
 * the slug and the section path, and `useAdTagUrl` adds the template and the data about device and
 * reader. The returned function changes when that data arrives, so a tag has to be built again to
 * include it.
 */
import { useCallback } from 'react'
import { getStoryBasePath, getStorySlug } from '@/lib/links'
import { encodeText } from '@/lib/urls'
import type { Story } from '../story'
import { useAdTagUrl } from './useAdTagUrl'
import { AdTagPage, VideoAdPosition, type AdsVideo, type AdsVideoType } from './videoAdTags'

const encodeKeywords = (keywords: string[]) =>
  encodeText(keywords.map((keyword) => keyword.replace("'", '')).join(','))

/** Returns a function that builds the ad tags for the videos of a story. */
export function useAdTagGenerator(story: Story | undefined, adUnit: string) {
  const { getAdTagUrl, hasFetchedAdTrackingInfo } = useAdTagUrl()
  const generateAdTag = useCallback(
    (vtype: AdsVideoType, video?: AdsVideo) => {
      // Without a story, the tag is still built, from an empty URL and no keywords.
      const { url = '', keywords = [] } = story ?? {}
      return getAdTagUrl({
        descriptionUrl: url,
        url,
        vpos: VideoAdPosition.PREROLL,
        adUnit,
        slug: getStorySlug(url),
        page: AdTagPage.STORY,
        path: getStoryBasePath(url),
        vtype,
        kw: encodeKeywords(keywords),
        video,
      })
    },
    [getAdTagUrl, story, adUnit],
  )
  return { generateAdTag, hasFetchedAdTrackingInfo }
}

export type AdTagGenerator = ReturnType<typeof useAdTagGenerator>['generateAdTag']
