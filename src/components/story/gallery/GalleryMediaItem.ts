/*
 * Defines the kinds of gallery pages and the checks that tell them apart by their fields, as the
 * items carry no type tag.
 */
import type { TargetingInfo } from '@/data/ads'

export type GalleryImage = { filename: string; caption: string }

export type GalleryVideo = GalleryImage & {
  uuid: string
  mediaSource: string
  /** URL of the ad before the video. */
  adTagUrl: string
}

export type GalleryAd = {
  adUnit: string
  targetingInfo: TargetingInfo
  publisherBaseUrl: string
  strings: { advertisement: string }
  textBottomMargin: boolean
}

/** A page of a story's gallery. */
export type GalleryMediaItem = GalleryImage | GalleryVideo | GalleryAd

/**
 * An empty ad unit doesn't count as an ad.
 */
export const isAd = (item: GalleryMediaItem): item is GalleryAd => 'adUnit' in item && item.adUnit !== ''
/**
 * With an empty `mediaSource`, the item is treated as an image.
 */
export const isVideo = (item: GalleryMediaItem): item is GalleryVideo =>
  'mediaSource' in item && item.mediaSource !== ''
