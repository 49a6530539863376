import { storyImageUrl } from '@/data/story'
import { ERRORS } from '@/lib/errors'
import { extractFilenameAndRenderingType } from '@/lib/imageService'
import { nonEmptyString } from '@/lib/parsers'
import { decodeText } from '@/lib/urls'
import { reportError } from '@/platform/crashReporter'

/** Attributes of an embed's element. Most values are percent-encoded. */
export type EmbedAttributes = Record<string, string | undefined>

/** Returns the URL of the same image in another width. Empty when `imageUrl` contains no image. */
export function getResizedImageUrl(imageUrl: string | undefined, media2Url: string, width: number): string {
  const { filename, useNewRendering } = extractFilenameAndRenderingType(imageUrl ?? '')
  return filename && storyImageUrl(media2Url, { large16x9Filename: filename, useNewRendering }, width)
}

/**
 * Extracts the URL of a broadcast's image from the JSON in `renditions`. If there is no URL, reports an error and
 * returns an empty string, because the broadcast can play without an image.
 */
export function getLiveImageUrl(renditions: string | undefined, apiImageHost: string): string {
  try {
    const url = nonEmptyString(JSON.parse(decodeText(renditions)).medium16x9.url)
    if (!url) throw new Error('The broadcast has no picture')
    return apiImageHost + url
  } catch (caught) {
    reportError(caught, ERRORS.LIVE_THUMBNAIL)
    return ''
  }
}
