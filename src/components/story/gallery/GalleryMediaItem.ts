import type { TargetingInfo } from '@/data/ads'

export type GalleryImage = { filename: string; caption: string }

export type GalleryVideo = GalleryImage & {
  uuid: string
  mediaSource: string
  /** Plays before the video. */
  adTagUrl: string
}

export type GalleryAd = {
  adUnit: string
  targetingInfo: TargetingInfo
  publisherBaseUrl: string
  strings: { advertisement: string }
  textBottomMargin: boolean
}

/** One page of a story's gallery. */
export type GalleryMediaItem = GalleryImage | GalleryVideo | GalleryAd

export const isAd = (item: GalleryMediaItem): item is GalleryAd => 'adUnit' in item && item.adUnit !== ''
export const isVideo = (item: GalleryMediaItem): item is GalleryVideo =>
  'mediaSource' in item && item.mediaSource !== ''
