/*
 * Turns a raw watch response into the feed model that the player and lists use. The response is
 * parsed first, then items with an unwanted type or no usable URL are dropped, and the remaining
 * ones are converted to teasers with defaults for missing fields. Filtering has to come before
 * conversion, because a teaser no longer carries the video type. Nothing here keeps state or
 * removes duplicates.
 */
import { extractFilenameAndRenderingType, generateImageServicePath } from '@/lib/imageService'
import { formatDuration, formatTimeSince } from '@/lib/timeTexts'
import {
  watchResponse,
  WatchSections,
  WatchVideoStatus,
  type WatchFeedModel,
  type WatchResponse,
  type WatchResponseItem,
  type WatchTeaser,
} from './types'

/** The Weather section features only clips, which have type 2. */
const FEATURED_WEATHER_TYPES = [2]

/**
 * A missing type fails the check, and so does an item whose only URL is `playbackUrl`.
 */
const isAllowed = (item: WatchResponseItem, allowedTypes: number[]) =>
  Boolean(item.videoType && allowedTypes.includes(item.videoType) && (item.videoUrl || item.daiVideoUrl))

export function filterWatchResponse(response: WatchResponse, allowedTypes: number[], sectionName: string) {
  const featuredTypes = sectionName === WatchSections.WEATHER ? FEATURED_WEATHER_TYPES : allowedTypes
  // Both lists are arrays afterwards, even if the response lacked them. Other fields of the
  // response pass through unchanged.
  return {
    ...response,
    featured: (response.featured ?? []).filter((item) => isAllowed(item, featuredTypes)),
    teasers: (response.teasers ?? []).filter((item) => isAllowed(item, allowedTypes)),
  }
}

/** Converts a path of the image service to the URL of the 16:9 image. Returns absolute URLs unchanged. */
export function transformImagePathToUrl(
  path: string | null | undefined,
  imageBaseUrl: string,
  width: number,
): string {
  if (!path || path.startsWith('http')) return path ?? ''
  if (!path.startsWith('/')) return ''
  // A path without an extractable filename, such as "/resources/defaults/kpal/large16x9.jpg", is
  // returned as it is, without the base URL.
  const file = extractFilenameAndRenderingType(path)
  return file.filename
    ? imageBaseUrl + generateImageServicePath({ ...file, width, dimensions: '16x9' })
    : path
}

function statusOf({ createdDate, updatedDate }: WatchResponseItem) {
  if (!createdDate) return null
  // The comparison is strict: created 5 and updated 5 gives NEW, created 5 and updated 6 gives
  // UPDATED.
  return updatedDate && updatedDate > createdDate ? WatchVideoStatus.UPDATED : WatchVideoStatus.NEW
}

/**
 * Unlike the status, this accepts an update date on its own: with only `updatedDate` 5 the
 * published date is 5 while the status is null.
 */
const publishedDateOf = ({ createdDate, updatedDate }: WatchResponseItem) =>
  updatedDate || createdDate || null

/**
 * URLs and ids are chosen with `||`, so that an empty string falls through to the next candidate,
 * while plain texts use `??`. The id fallback ignores `playbackUrl`, so such an id can differ from
 * the URL that is played.
 */
export const mapWatchResponseTeaserListToModel = (
  items: WatchResponseItem[] | undefined,
  sectionName: string,
  sectionDisplayName: string,
  imageBaseUrl: string,
  width: number,
): WatchTeaser[] =>
  (items ?? []).map((item) => ({
    // The player and the list identify videos by `uuid`, so a video without an id gets its URL instead.
    uuid: item.uuid || item.videoUrl || item.daiVideoUrl || '',
    assetId: item.assetId ?? '',
    title: item.title ?? '',
    videoUrl: item.playbackUrl || item.videoUrl || item.daiVideoUrl || '',
    thumbUrl: transformImagePathToUrl(item.thumbUrl, imageBaseUrl, width),
    teaserImage: transformImagePathToUrl(item.teaserImage, imageBaseUrl, width),
    storyUrl: item.storyUrl ?? '',
    analytics: { label: item.analytics?.label ?? '' },
    timeSincePublish: formatTimeSince(publishedDateOf(item)),
    publishedDate: publishedDateOf(item),
    duration: formatDuration(item.duration),
    status: statusOf(item),
    sectionName,
    sectionDisplayName,
    callLetters: item.callLetters ?? null,
  }))

export function mapWatchResponseToModel(
  response: unknown,
  allowedTypes: number[],
  sectionName: string,
  sectionDisplayName: string,
  imageBaseUrl: string,
  width: number,
): WatchFeedModel {
  // If parsing yields null or undefined, the empty object takes its place and the result is a
  // model with two empty lists.
  const { featured, teasers } = filterWatchResponse(watchResponse(response) ?? {}, allowedTypes, sectionName)
  const toModel = (items: WatchResponseItem[]) =>
    mapWatchResponseTeaserListToModel(items, sectionName, sectionDisplayName, imageBaseUrl, width)
  return { featured: toModel(featured), teasers: toModel(teasers) }
}
