/*
 * Turns a story into the data of its gallery. `media` combines the story with the ad settings,
 * strings and window width, and `image` is a single picture taken from the story's hero or teaser.
 * Both are memoized, and both are computed whether or not the gallery turns out to be empty, so
 * the caller decides which to show.
 */
import { useMemo } from 'react'
import { useWindowDimensions } from 'react-native'
import { buildGalleryMedia, type GalleryImage } from '@/components/story/gallery'
import {
  selectAppVersion,
  selectBaseSiteUrl,
  selectBundleId,
  selectGalleryAdInterval,
  selectGalleryAdOffset,
} from '@/config'
import type { AdTagGenerator } from '@/data/ads'
import { selectMedia2Url } from '@/data/config'
import { useAppSelector } from '@/data/hooks'
import { storyImageUrl, type Story, type StoryImage } from '@/data/story'
import { selectAdStrings } from '@/data/strings'

type GallerySettings = { adUnit: string; listSection: string; generateAdTag: AdTagGenerator }

/** Items of the story's gallery, and the image that is shown if the gallery is empty. */
export function useGalleryMedia(
  story: Story | undefined,
  { adUnit, listSection, generateAdTag }: GallerySettings,
) {
  const { width } = useWindowDimensions()
  const media2Url = useAppSelector(selectMedia2Url)
  const strings = useAppSelector(selectAdStrings)
  const adOffset = useAppSelector(selectGalleryAdOffset)
  const adInterval = useAppSelector(selectGalleryAdInterval)

  // Site URL, app version and bundle ID are read during the build and are not dependencies, so a
  // change in one of them alone does not rebuild the items.
  const media = useMemo(
    () =>
      story
        ? buildGalleryMedia({
            story,
            media2Url,
            windowWidth: width,
            adOffset,
            adInterval,
            adUnit,
            listSection,
            siteUrl: selectBaseSiteUrl() ?? '',
            appVersion: selectAppVersion(),
            bundleId: selectBundleId(),
            strings,
            generateAdTag,
          })
        : [],
    [story, media2Url, width, adOffset, adInterval, adUnit, listSection, strings, generateAdTag],
  )
  const image = useMemo(() => {
    const toImage = (shown: StoryImage): GalleryImage => ({
      filename: storyImageUrl(media2Url, shown, width),
      caption: shown.description,
    })
    // The hero comes first, but an image without a 16:9 file is skipped. If the hero has none and
    // the teaser has one, the teaser is used; if neither has one, `image` is undefined.
    const shown = [story?.hero, story?.teaser].find((image) => image?.large16x9Filename)
    return shown && toImage(shown)
  }, [story, media2Url, width])

  return { media, image }
}
