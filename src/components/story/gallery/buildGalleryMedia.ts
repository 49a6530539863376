import { PAGE_TYPES } from '@/data/ads'
import { storyImageUrl, type Story, type StoryImage, type StoryVideo } from '@/data/story'
import { toLayoutWidth } from '@/lib/imageService'
import { getStorySlug } from '@/lib/links'
import { isAbsoluteUrl } from '@/lib/urls'
import { hasBannerAds } from '@/platform/ads'
import type { GalleryAd, GalleryImage, GalleryMediaItem, GalleryVideo } from './GalleryMediaItem'

/** Maximum image width in pixels. Limits the download, but keeps an enlarged image sharp. */
const MAX_IMAGE_WIDTH = 1920
/** A gallery with this number of images and videos has an additional ad at its end. */
const SHORT_GALLERY = { from: 2, to: 4 }

type Video = StoryVideo & { caption?: string; useNewRendering?: boolean }
type Media = Video | StoryImage

const isVideo = (media: Media): media is Video => 'url' in media

export type GalleryInputs = {
  story: Story
  media2Url: string
  windowWidth: number
  adOffset: number
  adInterval: number
  adUnit: string
  /** Key of the section from which the story was opened. */
  listSection: string
  siteUrl: string
  appVersion: string | undefined
  bundleId: string | undefined
  strings: { advertisement: string }
  generateAdTag(type: 'VOD', placement?: 'Hero'): string
}

const inOrder = <Entry extends { orderNumber: number }>(entries: Entry[] = []) =>
  [...entries].sort((one, other) => one.orderNumber - other.orderNumber)

export const combineStoryMedia = (videos?: StoryVideo[], images?: StoryImage[]): Media[] => [
  ...inOrder(videos),
  ...inOrder(images),
]

/**
 * Adds the image and caption of the story's hero or teaser to the video. Also returns that image, so that the gallery
 * doesn't show it again on a separate page.
 */
export function mapHeroToVideo(video: Video, hero?: StoryImage, teaser?: StoryImage) {
  const usedImage = [hero, teaser].find((image) => image?.description && image.large16x9Filename)
  if (!usedImage) return { video }
  const { description: caption, large16x9Filename: thumbUrl, useNewRendering } = usedImage
  return { video: { ...video, caption, thumbUrl, useNewRendering }, usedImage }
}

function chooseMedia(story: Story): Media[] {
  const images = story.images.filter(({ large16x9Filename }) => large16x9Filename)
  const [first, ...others] = combineStoryMedia(story.videos, images)
  if (!first) return []
  if (!isVideo(first)) return story.galleryAllowed ? [first, ...others] : [first]
  const { video, usedImage } = mapHeroToVideo(first, story.hero, story.teaser)
  return story.galleryAllowed ? [video, ...others.filter(({ uuid }) => uuid !== usedImage?.uuid)] : [video]
}

/** Builds the pages of a story's gallery, with ads between them. */
export function buildGalleryMedia(inputs: GalleryInputs): GalleryMediaItem[] {
  const { story, media2Url, windowWidth, adOffset, adInterval } = inputs
  const media = chooseMedia(story)
  const hasOneVideo = media.filter(isVideo).length === 1

  const toVideo = ({ uuid, url, thumbUrl, caption = '', useNewRendering = false }: Video): GalleryVideo => ({
    uuid,
    filename: isAbsoluteUrl(thumbUrl)
      ? thumbUrl
      : storyImageUrl(media2Url, { large16x9Filename: thumbUrl, useNewRendering }, windowWidth),
    caption,
    mediaSource: url,
    adTagUrl: inputs.generateAdTag('VOD', hasOneVideo ? 'Hero' : undefined),
  })
  const toImage = (image: StoryImage): GalleryImage => ({
    filename: storyImageUrl(media2Url, image, toLayoutWidth(Math.min(3 * windowWidth, MAX_IMAGE_WIDTH))),
    caption: image.description,
  })
  const toAd = (position: number): GalleryAd => ({
    adUnit: inputs.adUnit,
    targetingInfo: {
      pos: String(position),
      path: inputs.listSection,
      kw: story.keywords,
      slug: getStorySlug(story.url),
      page: PAGE_TYPES.gallery,
      appVersionId: inputs.appVersion,
      bundle_id: inputs.bundleId,
    },
    publisherBaseUrl: `${inputs.siteUrl}${story.section}/gallery${story.title}`,
    strings: inputs.strings,
    textBottomMargin: false,
  })

  const pages: GalleryMediaItem[] = []
  let ads = 0
  const addAd = () => {
    if (hasBannerAds) pages.push(toAd(++ads))
  }
  media.forEach((entry, index) => {
    if (index > 0 && (index + adOffset) % adInterval === 0) addAd()
    pages.push(isVideo(entry) ? toVideo(entry) : toImage(entry))
  })
  if (media.length >= SHORT_GALLERY.from && media.length <= SHORT_GALLERY.to) addAd()
  return pages
}
